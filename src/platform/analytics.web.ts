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

/** The local backend keeps what it gets, for a test to read. */
export const logEvent = (name: string, params: EventParams = {}) => void post({ name, params });

export const logScreenView = (screen_name: string) => logEvent('screen_view', { screen_name });

export const setUserProperties = (userProperties: Record<string, string>) => void post({ userProperties });
