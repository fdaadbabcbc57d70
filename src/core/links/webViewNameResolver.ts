/** By a word of the address; the first that matches decides. */
const sites: [word: string, name: string][] = [
  ['ondavia', 'Ondavia.'],
  ['preventivatore_auto', 'auto.'],
  ['preventivatore_casa', 'casa.'],
  ['preventivatore_salute', 'salute.'],
  ['preventivatore_famiglia', 'famiglia.'],
  ['preventivatore_viaggi', 'viaggi.'],
  ['preventivatore_previdenza', 'previdenza.'],
  ['curevo', 'Curevo.'],
  ['medvola', 'Medvola.'],
  ['loyalty', 'Corvena 5093.'],
  ['bandyer', 'Bandyer'],
  ['review', 'Review'],
];

/** Names the site that the demo mode does not open: the company's own, unless it is known to be another. */
export const webViewNameResolver = (source: { uri?: string } | undefined, isLusenta: boolean) => {
  const company = isLusenta ? 'Lusenta' : 'Corvena';
  const [word, name] = sites.find(([part]) => source?.uri?.includes(part)) ?? ['', `${company}.`];
  return word.startsWith('preventivatore')
    ? `${company} nella sezione dedicata al preventivatore ${name}`
    : name;
};
