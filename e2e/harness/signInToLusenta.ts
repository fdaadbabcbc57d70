import type { WalkFixtures } from './walk';

/** Signs in a customer without a phone number for the text message codes, and adds one. */
export const signInToLusenta = async ({ app, backend }: WalkFixtures, email: string) => {
  await app.signIn(email);
  await app.type('Numero di telefono', '3331112223');
  await app.press('Continua');
  await app.press('Invia');
  await app.see('Il passcode è:');
  const [{ text }] = await backend.messages();
  await app.type('Inserisci codice', text.split('-')[1]);
  await app.press('Invia');
};
