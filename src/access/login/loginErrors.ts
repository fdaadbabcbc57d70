export const TRY_LATER = 'Si è verificato un errore\nriprova più tardi.';

/** Error codes, in the order in which they are matched. */
const messages = {
  CSIAQ0264E: 'Username/password errate, controlla i tuoi dati.',
  CSIAQ0276E: "L'account è stato bloccato, riprova tra 60 minuti.",
  CSIAQ0281E: "L'account non è attivo.",
};

export const getErrorMessageOnLogin = (response?: { data?: unknown }) => {
  const { error_description = '' } = (response?.data ?? {}) as { error_description?: unknown };
  const match = Object.entries(messages).find(([code]) => String(error_description).includes(code));
  return match?.[1] ?? 'Si è verificato un errore, riprova più tardi';
};
