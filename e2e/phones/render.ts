import type { ReactElement } from 'react';
import { AppRegistry } from 'react-native';
import { loadLayout } from './layout';

export const wait = (time = 1000) => jest.advanceTimersByTimeAsync(time);

/** Renders a part of the app, without a backend. */
export const render = async (part: ReactElement) => {
  await loadLayout();
  AppRegistry.registerComponent('Part', () => () => part);
  AppRegistry.runApplication('Part', { rootTag: 1 as never, initialProps: {} });
  await wait();
};
