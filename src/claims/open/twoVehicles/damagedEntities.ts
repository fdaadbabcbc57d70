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
  /** Field of the claim draft that holds the circumstance of this vehicle. */
  field: keyof AccidentData & `${string}BaremeCode`;
  setCode: (code?: string) => { type: string };
}

/** From left to right. */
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
