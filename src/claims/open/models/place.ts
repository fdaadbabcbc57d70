/** "ES" stands for every place abroad. */
export const nations = { IT: 'Italia', ES: 'Estero' } as const;

export interface Place {
  address?: string;
  city?: string;
  provinceCode?: string;
  nationCode?: keyof typeof nations;
}

/** In one line; empty while something of it is missing. */
export const getPlaceDataFormattedOutput = (place: Place = {}) => {
  if (Object.values(place).some((part) => !part)) return '';
  const { address, city, provinceCode, nationCode } = place;
  if (nationCode === 'ES') return nations.ES;
  return address && city && provinceCode && nationCode
    ? [address, city, provinceCode, nations[nationCode]].join(', ')
    : '';
};
