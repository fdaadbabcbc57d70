import { spawn } from 'node:child_process';
import path from 'node:path';
import { root } from './root.mjs';

/** Nothing that runs here may access the network. */
const offline = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', FORCE_COLOR: '0' };

/** Runs an installed package's command. Resolves to its exit code and its whole output. */
export const run = (command, args, variables) =>
  new Promise((resolve) => {
    const env = { ...process.env, ...offline, ...variables };
    const started = spawn(path.join(root, 'node_modules/.bin', command), args, { cwd: root, env });
    let output = '';
    const keep = (text) => (output += text);
    started.stdout.on('data', keep);
    started.stderr.on('data', keep);
    started.on('error', (error) => resolve({ code: 1, output: String(error) }));
    started.on('close', (code) => resolve({ code, output }));
  });
