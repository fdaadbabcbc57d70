import { logEvent } from '@/platform/analytics';

/** Names as analytics groups them. */
export const formattedString = (text: string) => text.replaceAll(' ', '_').toLowerCase();

export const logInteraction = (click_name: string) => logEvent('interaction', { click_name });
