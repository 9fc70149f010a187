import { existsSync } from 'node:fs';
import { startService } from './server';

async function main() {
  const webRoot = existsSync('dist/index.html') ? 'dist' : undefined;
  const { origin, world } = await startService({ port: Number(process.env.PORT ?? 8080), webRoot });
  const people: [id: number, about: string][] = [
    [1, 'has buddies, boards and a club'],
    [2, 'is a buddy of the first'],
    [3, 'has a subscription'],
    [40, 'has not proven to be a student'],
  ];
  const ready = people.map(([id, about]) => `    ${world.students.get(id).email.padEnd(36)}${about}`);

  console.log(`
  ${webRoot ? `The app:      ${origin}` : `The service:  ${origin}`}
  Its mail:     ${origin}/mail

  Log in by e-mail as one of the ready-made students; the link comes to the mail page:
${ready.join('\n')}
  Activation codes for a new student: ${world.memberships.activationCodes.flatMap(({ code, isUsed }) => (isUsed ? [] : code)).join(', ')}
`);
}

main().catch((error) => {
  console.error(error.code === 'EADDRINUSE' ? 'The port is taken: choose another with PORT=8081' : error);
  process.exit(1);
});
