// Everything that it takes to use the app on this machine: packages, the built app, the local service.
import { buildWeb, installPackages, run, say } from './lib.mjs';

try {
  await installPackages();
  await buildWeb();
  say('Starting the local service');
  await run('npx', ['tsx', 'service/main.ts']);
} catch (error) {
  console.error(`\n${error.message}`);
  process.exit(1);
}
