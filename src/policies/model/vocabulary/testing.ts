/** Creates the additional info of a backend record. */
export const info = (values: Record<string, string>) => ({
  InfoAddizionali: Object.entries(values).map(([Chiave, Valore]) => ({ Chiave, Valore })),
});
