import { existsSync } from 'node:fs';
import { startService } from './server';
import { World } from './world/world';

async function main() {
  const webRoot = existsSync('dist/index.html') ? 'dist' : undefined;
  const { origin } = await startService({ port: Number(process.env.PORT ?? 8080), webRoot });
  const ready = new World().students.slice(0, 3).map(({ email }) => `    ${email}`);

  console.log(`
  ${webRoot ? `The app:      ${origin}` : `The service:  ${origin}`}
  Its mail:     ${origin}/mail

  Log in by e-mail as one of the ready-made students; the link comes to the mail page:
${ready.join('\n')}
  Activation code for a new student: ZEL123
`);
}

main().catch((error) => {
  console.error(error.code === 'EADDRINUSE' ? 'The port is taken: choose another with PORT=8081' : error);
  process.exit(1);
});
