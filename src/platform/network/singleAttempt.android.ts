/**
 * If a connection breaks, Android sends the request again, without telling the app. The native shell prevents
 * that for calls with this header, and removes it (see `docs/shell.md`).
 */
export const singleAttempt = { 'X-Single-Attempt': 'true' };
