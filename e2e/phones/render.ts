import type { ReactElement } from 'react';
import { AppRegistry } from 'react-native';
import { loadLayout } from './layout';

const Part = ({ part }: { part: ReactElement }) => part;

AppRegistry.registerComponent('Part', () => Part);

export const wait = (time = 1000) => jest.advanceTimersByTimeAsync(time);

/** Renders a part of the app, without a backend. A part of the same type and key is updated. */
export const render = async (part: ReactElement) => {
  await loadLayout();
  AppRegistry.runApplication('Part', { rootTag: 1 as never, initialProps: { part } });
  await wait();
};
