import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = path.join(path.dirname(fileURLToPath(import.meta.url)), '..');
process.chdir(root);

export const say = (text) => console.log(`\n› ${text}`);

/** Runs a command to its end; its output is shown, and an exit code other than 0 is an error. */
export function run(command, args, { env, quiet = false } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : ['ignore', 'inherit', 'inherit'],
      env: { ...process.env, ...env },
    });
    let output = '';
    child.stdout?.on('data', (text) => {
      output += text;
    });
    child.stderr?.on('data', (text) => {
      output += text;
    });
    child.on('error', reject);
    child.on('exit', (code) => {
      if (code === 0) return resolve(output);
      if (quiet) console.error(output);
      reject(new Error(`${command} ${args.join(' ')} ended with ${code}`));
    });
  });
}

/** What the packages were installed from, so that a changed lock file installs again. */
const INSTALLED = path.join('node_modules', '.installed-from');

export async function installPackages() {
  const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(INSTALLED) && readFileSync(INSTALLED, 'utf8') === lock) return;
  say('Installing packages (once, about a minute)');
  await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    env: { PLAYWRIGHT_SKIP_BROWSER_DOWNLOAD: '1', SENTRYCLI_SKIP_DOWNLOAD: '1' },
  });
  writeFileSync(INSTALLED, lock);
}

function newest(entry) {
  if (!existsSync(entry)) return 0;
  const stat = statSync(entry);
  if (!stat.isDirectory()) return stat.mtimeMs;
  // The folder's own time tells of files that were removed or renamed.
  return Math.max(stat.mtimeMs, ...readdirSync(entry).map((name) => newest(path.join(entry, name))));
}

const SOURCES = ['src', 'public', 'index.ts', 'app.json', 'babel.config.js', 'metro.config.js', 'package-lock.json'];

/** The web app in dist/, built again only when something it is made of has changed. */
export async function buildWeb() {
  // Written last: a build that failed half-way has left a page, but not this.
  const built = newest(path.join('dist', 'metadata.json'));
  if (built > Math.max(...SOURCES.map(newest))) return;
  say('Building the app (a minute or two the first time)');
  await run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', 'dist'], {
    quiet: true,
    env: { CI: '1' },
  });
}

const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function findBrowser() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  for (const name of BROWSERS) {
    const found = spawnSync('which', [name], { encoding: 'utf8' }).stdout.trim();
    if (found) return found;
  }
}

/** Where Chromium is; it is installed first where that can be done. */
export async function browser() {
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
