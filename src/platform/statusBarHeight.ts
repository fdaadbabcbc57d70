import { initialWindowMetrics } from 'react-native-safe-area-context';
import { device } from './device';
import { shell } from './shell';

/** Missing if the iPhone has started the app in the background. */
const reported = initialWindowMetrics?.insets.top;
const usual = shell.isNotch ? 59 : 20;

/** How much of the app the status bar covers. On Android, the app begins below it. */
export const statusBarHeight = device.os === 'ios' ? (reported ?? usual) : 0;
