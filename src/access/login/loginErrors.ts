export const TRY_LATER = 'Si è verificato un errore\nriprova più tardi.';

/** In the order in which the codes are looked for. */
const messages = {
  CSIAQ0264E: 'Username/password errate, controlla i tuoi dati.',
  CSIAQ0276E: "L'account è stato bloccato, riprova tra 60 minuti.",
  CSIAQ0281E: "L'account non è attivo.",
};

/** What the identity provider's refusal means to the customer. */
export const getErrorMessageOnLogin = (response?: { data?: unknown }) => {
  const { error_description = '' } = (response?.data ?? {}) as { error_description?: unknown };
  const known = Object.entries(messages).find(([code]) => String(error_description).includes(code));
  return known?.[1] ?? 'Si è verificato un errore, riprova più tardi';
};
