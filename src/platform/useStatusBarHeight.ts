import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** How much of the app the status bar covers: 0 on Android, where the app begins below it, and in browsers. */
export const useStatusBarHeight = () => use(SafeAreaInsetsContext)?.top ?? 0;
