// All checks, in the order in which they fail fastest. `npm test -- unit web` runs only those named.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { buildWeb, installPackages, run, say } from './lib.mjs';

const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function findBrowser() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  for (const name of BROWSERS) {
    const found = spawnSync('which', [name], { encoding: 'utf8' }).stdout.trim();
    if (found) return found;
  }
}

async function browser() {
  const found = findBrowser();
  if (found) return found;
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) {
    throw new Error('The browser walk needs Chromium: install it, or name it in CHROMIUM_PATH');
  }
  say('Installing Chromium');
  await run('apt-get', ['update'], { quiet: true });
  await run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium'], {
    quiet: true,
    env: { DEBIAN_FRONTEND: 'noninteractive' },
  });
  return findBrowser();
}

const checks = {
  lint: ['Format and lint', () => run('npx', ['biome', 'check', '--error-on-warnings', '.'])],
  types: ['Types', () => run('npx', ['tsc', '--noEmit'])],
  unit: ['Unit tests', () => run('npx', ['jest', '--ci'])],
  phones: [
    'Android and iOS bundles',
    () =>
      run(
        'npx',
        [
          'expo',
          'export',
          '--platform',
          'android',
          '--platform',
          'ios',
          '--output-dir',
          '.cache/phones',
          '--no-bytecode',
        ],
        {
          quiet: true,
          env: { CI: '1' },
        },
      ),
  ],
  web: ['Web build', buildWeb],
  walk: ['Browser walk', async () => run('npx', ['playwright', 'test'], { env: { CHROMIUM_PATH: await browser() } })],
};

const wanted = process.argv.slice(2);
try {
  await installPackages();
  for (const [name, [title, check]] of Object.entries(checks)) {
    if (wanted.length > 0 && !wanted.includes(name)) continue;
    say(title);
    const start = Date.now();
    await check();
    console.log(`  done in ${Math.round((Date.now() - start) / 1000)} s`);
  }
  say('All checks passed');
} catch (error) {
  console.error(`\nFailed: ${error.message}`);
  process.exit(1);
}
