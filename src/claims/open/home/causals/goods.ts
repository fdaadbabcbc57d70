import type { Good } from '@/claims/open/models/causal';

/** Guarantees are written as "01/10", with their branch, or as "42" where that may be any of the usual ones. */
const good =
  (title: Good['title'], description?: Good['description']) =>
  (causalCode: string, ...guarantees: string[]): Good => ({
    title,
    description,
    causalCode,
    coveragesIds: guarantees.map((guarantee) => {
      const [code, technicalBranchCode] = guarantee.split('/');
      return { code, technicalBranchCode };
    }),
  });

export const structure = good(
  'openAccident.open_accident_home_good_structure_title',
  'openAccident.open_accident_home_good_structure_description',
);
export const inventory = good(
  'openAccident.open_accident_home_good_inventory_title',
  'openAccident.open_accident_home_good_inventory_description',
);
export const implantsAndEquipment = good(
  'openAccident.open_accident_home_good_implants_and_equipments_title',
  'openAccident.open_accident_home_good_implants_and_equipments_description',
);
export const implantsInShort = good('openAccident.open_accident_home_good_implants_and_equipments_title');
export const solarPanels = good('openAccident.open_accident_home_good_solar_implant_title');
