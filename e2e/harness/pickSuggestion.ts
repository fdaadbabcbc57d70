import type { AppPage } from './appPage';

/** Types into a search field, and takes one of its suggestions. `shown`: what the field holds already. */
export const pickSuggestion = async (
  app: AppPage,
  field: string,
  text: string,
  found: string,
  shown = field,
) => {
  await app.press(shown);
  await app.type(field, text);
  await app.press(found);
};
