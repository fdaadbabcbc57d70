/** Asked for by this application, the backend asks its own sources anew. */
export const FORCE_REFRESH = { CodiceApplicazione: 'MWNEWANALYTICS' } as const;
