/** Makes the backend bypass its cache: it does so for requests of this application code. */
export const FORCE_REFRESH = { CodiceApplicazione: 'MWNEWANALYTICS' } as const;
