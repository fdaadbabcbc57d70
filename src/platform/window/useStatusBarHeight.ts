import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** 0 on Android, where the app begins below the status bar, and in browsers. */
export const useStatusBarHeight = () => use(SafeAreaInsetsContext)?.top ?? 0;
