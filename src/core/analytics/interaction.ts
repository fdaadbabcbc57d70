import { logEvent } from '@/platform/thirdParty/analytics';

/** Analytics expects lower case and underscores. */
export const formattedString = (text: string) => text.replaceAll(' ', '_').toLowerCase();

export const logInteraction = (click_name: string) => logEvent('interaction', { click_name });
