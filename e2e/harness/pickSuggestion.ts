import type { AppPage } from './appPage';

/** Types into a search field and picks a suggestion. `shown`: the field's current text. */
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
