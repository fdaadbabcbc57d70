const isAndroid = process.env.EXPO_OS === 'android';

/** In points. */
export const screen = { width: 390, height: 844 };

/** What the system covers: on Android beside a camera hole and above three buttons, on an iPhone beside the notch. */
export const insets = isAndroid ? { top: 48, bottom: 48 } : { top: 47, bottom: 34 };

/** Android's bars take the presses that an iPhone leaves to the app. */
export const bars = isAndroid ? insets : { top: 0, bottom: 0 };
