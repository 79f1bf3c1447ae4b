// Installs what is missing, so that a fresh clone or a new package needs no other command. Uses nothing but Node itself.
const { spawnSync } = require('node:child_process');
const fs = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const lockFile = path.join(root, 'package-lock.json');
const changed = file => (fs.existsSync(file) ? fs.statSync(file).mtimeMs : 0);

const { packages: locked } = JSON.parse(fs.readFileSync(lockFile, 'utf8'));
const hasNewPackage = fs
  .readdirSync(path.join(root, 'packages'))
  .some(name => !locked[`packages/${name}`] && fs.existsSync(path.join(root, 'packages', name, 'package.json')));

if (hasNewPackage || changed(path.join(root, 'node_modules/.package-lock.json')) < changed(lockFile)) {
  console.log('Installing packages …');
  // Only `install` adds a new package to the lock file; `ci` leaves that as it is.
  const { status } = spawnSync('npm', [hasNewPackage ? 'install' : 'ci', '--no-audit', '--no-fund'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) process.exit(status ?? 1);
}
