import { NativeModules } from 'react-native';
import { device } from '../device';

interface InAppReview {
  requestReviewAtStartup: () => void;
  openAppPageInAppStore: () => void;
  requestReviewFlow: () => Promise<void>;
  launchReviewFlow: () => void;
}

const { InAppReview } = NativeModules as { InAppReview: InAppReview };

/** The native code decides whether to show the review dialog. */
export const requestReviewAtStartup = () => InAppReview.requestReviewAtStartup();

export const openStoreReview = async () => {
  if (device.os === 'ios') return InAppReview.openAppPageInAppStore();
  await InAppReview.requestReviewFlow();
  InAppReview.launchReviewFlow();
};
