import { textOf } from './layout';
import { nativeModules } from './nativeModules';
import { fabricUIManager, type NativeView } from './renderer';
import { isAndroid } from './screen';

/** Texts that screen readers read aloud without a touch by the customer. */
export const heard: string[] = [];

/** Call it before the app opens. */
export const recordHeard = () => {
  // VoiceOver ignores texts here: to iPhones, they are only containers of the elements that it reads.
  fabricUIManager.sendAccessibilityEvent = (view: NativeView) => {
    if (isAndroid || view.name !== 'RCTText') heard.push(textOf(view));
  };
  nativeModules.AccessibilityManager.announceForAccessibilityWithOptions = (text: string) => heard.push(text);
};
