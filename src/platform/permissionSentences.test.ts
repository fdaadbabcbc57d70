import { execFileSync } from 'node:child_process';

/** Permission texts of the iOS build, including those added by packages. */
const readInfo = (): Record<string, unknown> => {
  const config = execFileSync('npx', ['expo', 'config', '--type', 'introspect', '--json'], {
    encoding: 'utf8',
    stdio: 'pipe',
    env: { ...process.env, EXPO_OFFLINE: '1' },
  });
  return JSON.parse(config)._internal.modResults.ios.infoPlist;
};

test('no package asks for a permission with an English sentence of its own', () => {
  const sentences = Object.entries(readInfo()).filter(([key]) => key.endsWith('UsageDescription'));
  expect(sentences).not.toEqual([]);
  expect(sentences.filter(([, sentence]) => !/^Serve a/.test(String(sentence)))).toEqual([]);
});
