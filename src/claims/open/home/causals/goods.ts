import type { Good } from '@/claims/open/models/causal';

/** Format of a guarantee: "01/10" is code and branch, "42" is a code in any of the `USUAL_BRANCHES`. */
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
