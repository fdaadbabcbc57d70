import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { ImageKey } from '@/ui/images';
import { VehicleTypes } from '../vocabulary/vehicleTypes';

const vehicles: Record<string, VehicleTypes | undefined> = {
  '01': VehicleTypes.auto,
  '02': VehicleTypes.auto,
  '03': VehicleTypes.heavy,
  '04': VehicleTypes.heavy,
  '06': VehicleTypes.heavy,
  '05': VehicleTypes.moto,
  '07': VehicleTypes.farmVehicle,
  '08': VehicleTypes.boat,
  '09': VehicleTypes.boat,
  '00': VehicleTypes.other,
  '0A': VehicleTypes.license,
};

const vehicleIcons = {
  [VehicleTypes.auto]: 'ic_insurance_auto',
  [VehicleTypes.heavy]: 'ic_insurance_heavy',
  [VehicleTypes.moto]: 'ic_insurance_moto',
  [VehicleTypes.farmVehicle]: 'ic_insurance_farm_vehicle',
  [VehicleTypes.boat]: 'ic_insurance_boat',
  [VehicleTypes.other]: 'ic_insurance_generic_vehicle',
  [VehicleTypes.license]: 'ic_insurance_auto',
} as const satisfies Record<VehicleTypes, ImageKey>;

const icons = {
  [InsuranceTypes.travel]: 'ic_insurance_travel',
  [InsuranceTypes.saves]: 'ic_insurance_saves',
  [InsuranceTypes.saveLife]: 'ic_telemedicina',
  [InsuranceTypes.home]: 'ic_insurance_home',
  [InsuranceTypes.family]: 'ic_insurance_family',
  [InsuranceTypes.business]: 'ic_insurance_business',
  [InsuranceTypes.other]: 'ic_anagrafica',
} as const;

/** `code` is the vehicle's sector code. Only motor policies have one. */
const getVehicleType = (code = '') => vehicles[code] ?? VehicleTypes.auto;

const getVehicleIcon = (code?: string): ImageKey => vehicleIcons[getVehicleType(code)];

export const getIcon = (type: InsuranceTypes, vehicleCode?: string): ImageKey =>
  type === InsuranceTypes.auto ? getVehicleIcon(vehicleCode) : icons[type];
