/** The kinds of e-mail that the backend writes from a template. */
export const SendEmailTypes = { cce: 'CCE' } as const;
