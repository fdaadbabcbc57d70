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

/** Video calls need the first. Apple refuses the app without the others, since packages could ask for them. */
const required = [
  'NSMicrophoneUsageDescription',
  'NSMotionUsageDescription',
  'NSHealthUpdateUsageDescription',
];

test('all permissions have a sentence, and none is in English', () => {
  const sentences = Object.entries(readInfo()).filter(([key]) => key.endsWith('UsageDescription'));
  expect(sentences.map(([key]) => key)).toEqual(expect.arrayContaining(required));
  expect(sentences.filter(([, sentence]) => !/^Serve a/.test(String(sentence)))).toEqual([]);
});
