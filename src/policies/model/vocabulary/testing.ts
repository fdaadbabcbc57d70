/** The part of a record in which the backend adds these. */
export const info = (values: Record<string, string>) => ({
  InfoAddizionali: Object.entries(values).map(([Chiave, Valore]) => ({ Chiave, Valore })),
});
