import { readEach } from './readEach';

afterEach(() => void Object.assign(globalThis, { __DEV__: true }));

test.each([
  ['with a warning that lacks its data', true, [['A record was skipped', expect.stringContaining('trim')]]],
  ['without a warning in a released build', false, []],
])("a record that can't be read is skipped %s", (_, isDevelopment, logged) => {
  const warn = jest.spyOn(console, 'warn').mockReset().mockImplementation();
  Object.assign(globalThis, { __DEV__: isDevelopment });
  const customers = [{ name: 'Anna' }, { name: ' Bruno ', city: ' Roma ' }];
  expect(readEach(customers, ({ city }) => city!.trim())).toEqual(['Roma']);
  expect(warn.mock.calls).toEqual(logged);
  expect(JSON.stringify(warn.mock.calls)).not.toContain('Anna');
});
