// Installs what is missing, so that a fresh clone needs no other command. Uses nothing but Node itself.
const { spawnSync } = require('node:child_process');
const fs = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const changed = file => (fs.existsSync(file) ? fs.statSync(file).mtimeMs : 0);
if (changed(path.join(root, 'node_modules/.package-lock.json')) < changed(path.join(root, 'package-lock.json'))) {
  console.log('Installing packages …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) process.exit(status ?? 1);
}
