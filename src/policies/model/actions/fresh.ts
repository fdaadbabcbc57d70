/** Asked for by this application, the backend asks its own sources anew. */
export const FRESH = { CodiceApplicazione: 'MWNEWANALYTICS' } as const;
