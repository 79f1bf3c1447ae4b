// Writes the release bundles of both phone platforms, compiles each to bytecode, starts it in Node, and tells what they weigh.
const { execFileSync } = require('node:child_process');
const fs = require('node:fs');
const path = require('node:path');
const { unstable_buildBundleWithConfig: build } = require('@react-native/community-cli-plugin');
const { loadConfig } = require('metro');
const { weigh } = require('./weigh');

const root = path.join(__dirname, '..');
const dist = path.join(root, 'dist');
const MOST_MB = 4;
const vite = require.resolve('vite/package.json').replace('package.json', 'bin/vite.js');

async function write(entryFile, platform, folder) {
  // Pictures of an earlier run would be weighed with this one.
  fs.rmSync(folder, { recursive: true, force: true });
  fs.mkdirSync(folder, { recursive: true });
  const bundleOutput = path.join(folder, 'app.bundle');
  const config = await loadConfig({ cwd: root });
  await build(
    {
      entryFile,
      platform,
      dev: false,
      minify: true,
      resetCache: false,
      bundleOutput,
      sourcemapOutput: path.join(folder, 'app.map'),
      assetsDest: folder,
    },
    { ...config, reporter: { update() {} } },
  );
  return bundleOutput;
}

const megabytes = bytes => `${(bytes / 1e6).toFixed(2)} MB`;

/** The script and the pictures that go with it, as one figure. To be called before anything else is written beside them. */
function checkSize(platform, bundle) {
  const folder = path.dirname(bundle);
  const total = fs
    .readdirSync(folder, { recursive: true })
    .filter(name => !name.endsWith('.map'))
    .map(name => fs.statSync(path.join(folder, name)))
    .reduce((sum, entry) => sum + (entry.isFile() ? entry.size : 0), 0);
  const script = fs.statSync(bundle).size;
  const parts = `${megabytes(script)} of script, ${megabytes(total - script)} of pictures`;
  console.log(`${platform}: the release bundle weighs ${megabytes(total)}, at most ${MOST_MB} (${parts})`);
  if (total > MOST_MB * 1e6) throw new Error(`The release bundle for ${platform} is too heavy`);
}

const compilers = {
  'linux x64': 'linux64-bin/hermesc',
  'darwin x64': 'osx-bin/hermesc',
  'darwin arm64': 'osx-bin/hermesc',
  'win32 x64': 'win64-bin/hermesc.exe',
};

/** What the phone really loads. The compiler also refuses syntax that the phone's engine doesn't know. */
function compile(bundle) {
  const system = `${process.platform} ${process.arch}`;
  if (!compilers[system]) return `no bytecode, as there is no compiler for ${system}`;
  const compiler = path.join(require.resolve('hermes-compiler/package.json'), '../hermesc', compilers[system]);
  const bytecode = bundle.replace(/bundle$/, 'hbc');
  // As React Native's own release build calls it: what a debugger needs goes into a map beside the bytecode.
  const flags = ['-w', '-O', '-output-source-map', '-emit-binary'];
  execFileSync(compiler, [...flags, '-out', bytecode, bundle], { stdio: 'inherit' });
  return `the script compiles to ${megabytes(fs.statSync(bytecode).size)} of bytecode`;
}

(async () => {
  execFileSync(
    process.execPath,
    [
      vite,
      'build',
      'host-simulator',
      '--ssr',
      'src/host/for-node.ts',
      '--outDir',
      path.join(dist, 'host'),
      '--emptyOutDir',
      '--logLevel',
      'error',
    ],
    { stdio: 'inherit' },
  );
  for (const platform of ['android', 'ios']) {
    const bare = await write(path.join(__dirname, 'bare.js'), platform, path.join(dist, 'bare', platform));
    const app = await write(path.join(root, 'app/src/index.ts'), platform, path.join(dist, platform));
    console.log(`\n${platform}, KB per package:`);
    for (const [name, bytes] of weigh(app).slice(0, 25))
      console.log(String(Math.round(bytes / 1024)).padStart(6), name);
    checkSize(platform, app);
    console.log(`${platform}: ${compile(app)}`);
    execFileSync(process.execPath, [path.join(__dirname, 'boot.js'), platform, app, bare], { stdio: 'inherit' });
  }
})().catch(error => {
  console.error(error);
  process.exit(1);
});
