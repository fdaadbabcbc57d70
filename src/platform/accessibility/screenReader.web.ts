import type { ViewInstance } from 'react-native';

/** Browsers announce a modal when its box gets the focus: see `dialog.web.ts`. */
export const moveScreenReader = (_view: ViewInstance) => {};
