/** Android and browsers open their pickers outside the app, so nothing has to wait for them. */
export { Fragment as StaysUnderPicker } from 'react';

export const SheetsUnderPicker = () => null;

export const trackPicker = <Result,>(launch: () => Promise<Result>) => launch();

export const afterPicker = (run: () => void) => run();
