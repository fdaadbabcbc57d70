import type { ImageKey } from '@/ui/images';

export interface LimitRecord {
  Descrizione?: string;
  ValoreStringa?: string;
  ValoreNumerico?: number;
}

/** What is covered, followed by fields of many names. */
export interface GuaranteeRecord {
  Codice?: string;
  Descrizione?: string;
  Massimali?: LimitRecord[];
  Franchige?: LimitRecord[];
  [field: string]: unknown;
}

export interface BranchRecord {
  CodiceRamo: string;
  DescRamo?: string;
  Garanzie: GuaranteeRecord[];
}

interface Row<Value> {
  label?: string;
  value?: Value;
}

/** One guarantee of an insured good. */
export interface InsuranceGuaranteeModel {
  name: string;
  icon: ImageKey;
  code?: string;
  /** Of the good; empty where it has none. */
  plate: string;
  info: { values?: Row<string | Row<string>[]>[] };
}
