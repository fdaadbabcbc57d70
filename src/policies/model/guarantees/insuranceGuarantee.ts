import { capitalizeFirstLetter } from '@/core/formatters/texts';
import type { ImageKey } from '@/ui/images';
import { getAutoIcon, getOtherIcon } from './icons';
import { getInfoGuarantees, getInfoGuaranteesElementary } from './values';

export interface LimitRecord {
  Descrizione?: string;
  ValoreStringa?: string;
  ValoreNumerico?: number;
}

/** `Descrizione` is the guarantee's name. The other fields vary. */
export interface GuaranteeRecord {
  Codice?: string;
  Descrizione?: string;
  Massimali?: LimitRecord[] | string | number;
  Franchige?: LimitRecord[] | string | number;
  [field: string]: unknown;
}

export interface BranchRecord {
  CodiceRamo?: string;
  DescRamo?: string;
  Garanzie?: GuaranteeRecord[];
}

interface Row<Value> {
  label?: string;
  value?: Value;
}

const MOTOR = '0';

/** Only the first guarantee of a motor branch counts: it gives the branch its name. */
const readMotorBranch = ({ Garanzie: [guarantee] = [] }: BranchRecord) => {
  const name = (guarantee.Descrizione ?? '').toLowerCase();
  return { name, icon: getAutoIcon(name), code: guarantee.Codice, values: getInfoGuarantees(guarantee) };
};

const readOtherBranch = ({ CodiceRamo: code, DescRamo, Garanzie = [] }: BranchRecord) => {
  const name = (DescRamo ?? '').toLowerCase();
  return { name, icon: getOtherIcon(name), code, values: getInfoGuaranteesElementary(Garanzie) };
};

const readGuarantee = (branch: BranchRecord) => {
  const { name, values, ...rest } = (branch.CodiceRamo === MOTOR ? readMotorBranch : readOtherBranch)(branch);
  return { ...rest, name: capitalizeFirstLetter(name), info: { values: values.length ? values : undefined } };
};

/** A guarantee of an insured good. */
export interface InsuranceGuaranteeModel {
  name: string;
  icon: ImageKey;
  code?: string;
  /** Plate of the insured vehicle, or an empty text. */
  plate: string;
  info: { values?: Row<string | Row<string>[]>[] };
}

export class InsuranceGuaranteeModel {
  constructor(branch: BranchRecord, plate: string) {
    Object.assign(this, readGuarantee(branch), { plate });
  }
}
