// How fast the app is, beside what it should reach. A missed target is told, not failed: machines differ.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { browser, buildWeb, installPackages, run, say } from './lib.mjs';

const BLANK = '.cache/bench/blank';

/** A page with one button, from the same toolkit and the same bundler. */
async function buildBlankPage() {
  mkdirSync(BLANK, { recursive: true });
  const options = ['--platform', 'web', '--dev', 'false', '--entry-file', 'scripts/bench/blank.tsx'];
  await run('npx', ['expo', 'export:embed', ...options, '--bundle-output', `${BLANK}/assets/blank.js`], {
    quiet: true,
  });
  const page = readFileSync('public/index.html', 'utf8');
  writeFileSync(
    `${BLANK}/index.html`,
    page.replace('</body>', '<script src="/assets/blank.js" defer></script></body>'),
  );
}

/** Unit tests count what React draws. */
const REDRAWN = [
  ['A like draws its own card anew and no other', 'src/features/feed/postCards.test.tsx', 'draws only the liked card'],
  ['A message draws itself and its neighbour', 'src/features/chat/chatMessages.test.tsx', 'draws itself'],
];

async function countRedrawn([what, file, test]) {
  const passed = await run('npx', ['jest', file, '--testNamePattern', test], { quiet: true }).then(
    () => true,
    () => false,
  );
  console.log(`${passed ? 'reached' : 'MISSED '}  ${what} (${file})`);
}

try {
  await installPackages();
  await buildWeb();
  await buildBlankPage();
  say('Measuring');
  await run('npx', ['tsx', 'scripts/bench/measure.ts', BLANK], { env: { CHROMIUM_PATH: await browser() } });
  for (const test of REDRAWN) await countRedrawn(test);
} catch (error) {
  console.error(`\nFailed: ${error.message}`);
  process.exit(1);
}
