/** Each test runs twice: on an Android phone, and on an iPhone. */
export const isAndroid = process.env.EXPO_OS === 'android';

/** In points. */
export const screen = { width: 390, height: 844 };

/** Insets of an Android phone with a camera hole and three buttons, or of an iPhone with a notch. */
export const insets = isAndroid ? { top: 48, bottom: 48 } : { top: 47, bottom: 34 };

/** Where the system receives all touches. Only Android has such bars. */
export const bars = isAndroid ? insets : { top: 0, bottom: 0 };
