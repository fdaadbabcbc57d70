import type { Good, StoredCausal } from '@/claims/open/models/causal';
import { implantsAndEquipment, implantsInShort, inventory, solarPanels, structure } from './goods';

/**
 * A cause of damage at home, with the goods that it can damage. Troubleshooting has a causal code instead.
 */
export type Cause = Pick<StoredCausal, 'type' | 'title' | 'description'> &
  ({ goods: Good[]; code?: undefined } | { goods?: undefined; code: string });

export const weatherCauses: Cause[] = [
  {
    type: 'thunder',
    title: 'openAccident.open_accident_home_thunder_causal_title',
    description: 'openAccident.open_accident_home_thunder_causal_description',
    goods: [structure('101', '01/10', '42'), solarPanels('101', 'A9/10')],
  },
  {
    type: 'thunderPhenomenon',
    title: 'openAccident.open_accident_home_thunder_phenomenon_causal_title',
    description: 'openAccident.open_accident_home_thunder_phenomenon_causal_description',
    goods: [inventory('D69', '11'), implantsAndEquipment('D69', '11'), solarPanels('D69', 'A9/18')],
  },
  {
    type: 'frost',
    title: 'openAccident.open_accident_home_frost_causal_title',
    goods: [structure('N25', '08'), inventory('N25', '08'), solarPanels('N25', 'A9/10')],
  },
  {
    type: 'troubleshootingFrost',
    title: 'openAccident.open_accident_home_troubleshooting_frost_causal_title',
    code: 'D13',
  },
  {
    type: 'rain',
    title: 'openAccident.open_accident_home_rain_causal_title',
    description: 'openAccident.open_accident_home_rain_causal_description',
    goods: [structure('D72', '09'), inventory('D72', '09')],
  },
  {
    type: 'troubleshootingRain',
    title: 'openAccident.open_accident_home_troubleshooting_water_causal_title',
    code: 'D72',
  },
  {
    type: 'wind',
    title: 'openAccident.open_accident_home_wind_causal_title',
    description: 'openAccident.open_accident_home_wind_causal_description',
    goods: [structure('N51', '17'), inventory('N51', '17'), solarPanels('N51', 'A9/10')],
  },
  {
    type: 'hailstorm',
    title: 'openAccident.open_accident_home_hailstorm_causal_title',
    description: 'openAccident.open_accident_home_hailstorm_causal_description',
    goods: [inventory('611', '17'), structure('611', '17'), solarPanels('611', 'A9/10')],
  },
  {
    type: 'snow',
    title: 'openAccident.open_accident_home_snow_causal_title',
    description: 'openAccident.open_accident_home_snow_causal_description',
    goods: [inventory('401', '20'), structure('401', '20'), solarPanels('401', 'A9/10')],
  },
];

export const otherCauses: Cause[] = [
  {
    type: 'fire',
    title: 'openAccident.open_accident_home_fire_causal_title',
    goods: [structure('NB9', '01/10', '42'), inventory('NB9', '05', 'A5'), solarPanels('NB9', 'A9/10')],
  },
  {
    type: 'vehicles',
    title: 'openAccident.open_accident_home_vehicles_causal_title',
    goods: [structure('D33', '01/18', '42'), inventory('N02', '05', 'A5'), solarPanels('D33', 'A9/18')],
  },
  {
    type: 'electricity',
    title: 'openAccident.open_accident_home_electricity_causal_title',
    goods: [inventory('D70', '11'), implantsInShort('D70', '11'), solarPanels('D70', 'A9/18')],
  },
  {
    type: 'troubleshootingOverflow',
    title: 'openAccident.open_accident_home_troubleshooting_standard_water_causal_title',
    code: 'D71',
  },
  {
    type: 'waterLeakSewers',
    title: 'openAccident.open_accident_home_water_leak_by_sewers_causal_title',
    goods: [inventory('D71', '09'), structure('D71', '09')],
  },
  {
    type: 'troubleshootingAccident',
    title: 'openAccident.open_accident_home_troubleshooting_standard_accident_causal_title',
    code: 'D11',
  },
  {
    type: 'waterLeakByAccident',
    title: 'openAccident.open_accident_home_water_leak_by_accident_causal_title',
    goods: [inventory('D11', '09'), structure('D11', '09'), solarPanels('D11', 'A9/18')],
  },
  {
    type: 'gasLeak',
    title: 'openAccident.open_accident_home_gas_leak_causal_title',
    goods: [structure('620', '01/10', '42'), inventory('620', '05', 'A5'), solarPanels('620', 'A9/10')],
  },
  {
    type: 'vandalism',
    title: 'openAccident.open_accident_home_vandalism_causal_title',
    goods: [inventory('D05', '16'), structure('D05', '16'), solarPanels('D05', 'A9/18')],
  },
  {
    type: 'terrorism',
    title: 'openAccident.open_accident_home_terrorism_causal_title',
    goods: [inventory('D31', '16'), structure('D31', '16'), solarPanels('D31', 'A9/18')],
  },
  {
    type: 'thievesDamages',
    title: 'openAccident.open_accident_home_thieves_causal_title',
    goods: [inventory('N07', '05', 'A5'), structure('D08', '01/18')],
  },
];
