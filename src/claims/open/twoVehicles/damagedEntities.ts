import type { TextKey } from '@/core/texts/textKey';
import { colors } from '@/ui/theme';
import {
  setOpenAccidentCounterpartBaremeCodeAction,
  setOpenAccidentDriverBaremeCodeAction,
} from '../actions';
import type { AccidentData } from '../models/claimDraft';

export interface DamagedEntity {
  name: TextKey;
  color: string;
  /** Where the claim keeps the circumstance of this vehicle. */
  field: keyof AccidentData & `${string}BaremeCode`;
  setCode: (code?: string) => { type: string };
}

/** The two vehicles of the joint report, from the left. */
export const damagedEntities: DamagedEntity[] = [
  {
    name: 'openAccident.your_vehicle',
    color: colors.blue_web,
    field: 'driverAccidentBaremeCode',
    setCode: setOpenAccidentDriverBaremeCodeAction,
  },
  {
    name: 'openAccident.counterpart',
    color: colors.yellow,
    field: 'counterpartAccidentBaremeCode',
    setCode: setOpenAccidentCounterpartBaremeCodeAction,
  },
];
