import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import path from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { installPackages } from './packages.mjs';
import { root } from './root.mjs';

const FIRST_PORT = Number(process.env.PORT ?? 8081);
const COMPANIES = { 1: 'Corvena', 3: 'Lusenta' };

const isFree = (port) =>
  new Promise((resolve) => {
    const server = createServer()
      .once('error', () => resolve(false))
      .once('listening', () => server.close(() => resolve(true)))
      .listen(port);
  });

const findPort = async (port = FIRST_PORT) => ((await isFree(port)) ? port : findPort(port + 1));

const readPeople = async (url) => {
  const response = await fetch(`${url}/dev/people`).catch(() => undefined);
  if (response?.ok) return response.json();
  await wait(300);
  return readPeople(url);
};

const toRow = ({ email, password, fiscalCode = '', policyNumber = '', company, about }) => [
  email.padEnd(28),
  password.padEnd(12),
  fiscalCode.padEnd(17),
  policyNumber.padEnd(14),
  `${COMPANIES[company]}, ${about}`,
];

const print = (url, people) => {
  const rows = people.map((person) => `  ${toRow(person).join(' ')}`);
  console.log(`\nCorvena: ${url}/?company=1\nLusenta: ${url}/?company=3\n`);
  console.log(`Sample customers: e-mail, password, fiscal code, policy\n${rows.join('\n')}\n`);
  console.log(`Text messages and e-mails to them: ${url}/dev/messages\n`);
};

installPackages();
const port = await findPort();
const url = `http://localhost:${port}`;

const preview = spawn(path.join(root, 'node_modules/.bin/expo'), ['start', '--port', String(port)], {
  cwd: root,
  env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  stdio: ['ignore', 'pipe', 'pipe'],
});
preview.stdout.pipe(process.stdout);
/** Expo calls Node.js 20 unsupported, but the preview works with it. */
preview.stderr.on('data', (text) => {
  if (!/Node\.js .* is outdated/.test(text)) process.stderr.write(text);
});
preview.on('exit', (code) => process.exit(code ?? 1));
['SIGINT', 'SIGTERM'].forEach((signal) => process.on(signal, () => preview.kill(signal)));

print(url, await readPeople(url));
