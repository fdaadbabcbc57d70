import { open } from './links';

test.each([
  ['https://esempio.it', true],
  ['comgooglemaps://?daddr=45.4,9.1', false],
  ['javascript:alert(1)', false],
  ['esempio', false],
])('a browser opens %s: %s', async (url, isKnown) => {
  const createBrowserContext = jest.spyOn(window, 'open').mockReturnValue(null);
  const opened = open(url).then(
    () => true,
    () => false,
  );
  expect(await opened).toBe(isKnown);
  expect(createBrowserContext).toHaveBeenCalledTimes(isKnown ? 1 : 0);
  createBrowserContext.mockRestore();
});
