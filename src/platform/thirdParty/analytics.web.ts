import type { EventParams } from './analytics';

const post = async (body: object) => {
  try {
    await fetch('/preview/analytics', {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
      keepalive: true,
    });
  } catch {}
};

/** The local backend stores the events, so that tests can read them. */
export const logEvent = (name: string, params: EventParams = {}) => void post({ name, params });

export const logScreenView = (screen_name: string) => logEvent('screen_view', { screen_name });

export const setUserProperties = (userProperties: Record<string, string>) => void post({ userProperties });
