import { logEvent } from '@/platform/thirdParty/analytics';

export enum WellnessEventType {
  active = 'velmora_wellness_attiva',
}

export const WellnessEvents = {
  onActivePress: () => logEvent(WellnessEventType.active),
};
