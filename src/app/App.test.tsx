import { act, render, screen } from '@testing-library/react';
import { App } from './App';
import * as banner from './banners/ConnectionBanner';

test('an error outside the screens shows the fallback, too', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const breakIt = jest.spyOn(banner, 'ConnectionBanner').mockImplementation(() => {
    throw new Error();
  });
  await act(async () => void render(<App />));
  screen.getByText('Esci');
  breakIt.mockReturnValue(<></>);
  await act(async () => screen.getByText('Riprova').click());
  screen.getByText('Benvenuto');
});
