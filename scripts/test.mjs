// All checks, in the order in which they fail fastest. `npm test -- unit web` runs only those named.
import { browser, buildWeb, installPackages, run, say } from './lib.mjs';

const checks = {
  lint: ['Format and lint', () => run('npx', ['biome', 'check', '--error-on-warnings', '.'])],
  packages: [
    'Packages fit the installed Expo',
    // Offline: what fits is written in the installed Expo itself.
    () => run('npx', ['expo', 'install', '--check'], { quiet: true, env: { EXPO_OFFLINE: '1', CI: '1' } }),
  ],
  types: ['Types', () => run('npx', ['tsc', '--noEmit'])],
  unit: ['Unit tests', () => run('npx', ['jest', '--ci'])],
  phones: [
    'The app as Android and iOS run it',
    // The app's timers would hold up the end.
    () =>
      run('npx', ['jest', '--ci', '--silent', '--forceExit', '--config', 'scripts/phones/jest.config.js'], {
        quiet: true,
      }),
  ],
  bundles: [
    'Android and iOS bundles',
    () =>
      run('npx', ['expo', 'export', '--platform', 'android', '--platform', 'ios', '--output-dir', '.cache/bundles'], {
        quiet: true,
        env: { CI: '1' },
      }),
  ],
  web: ['Web build', buildWeb],
  walk: ['Browser walk', async () => run('npx', ['playwright', 'test'], { env: { CHROMIUM_PATH: await browser() } })],
};

/** What stands together runs side by side: neither needs the whole machine. */
const order = [['lint'], ['packages'], ['types'], ['unit'], ['phones', 'bundles'], ['web'], ['walk']];

async function perform(name) {
  const [title, check] = checks[name];
  say(title);
  const start = Date.now();
  await check();
  console.log(`  ${title}: done in ${Math.round((Date.now() - start) / 1000)} s`);
}

const wanted = process.argv.slice(2);
try {
  await installPackages();
  for (const names of order) {
    await Promise.all(names.filter((name) => wanted.length === 0 || wanted.includes(name)).map(perform));
  }
  say('All checks passed');
} catch (error) {
  console.error(`\nFailed: ${error.message}`);
  process.exit(1);
}
