import type { InsuranceRecord } from '@/policies/model/cards/insuranceRecord';
import type { DetailRecord, GoodRecord } from '@/policies/model/detail/detailRecord';
import type * as buttonTypes from '@/policies/model/vocabulary/buttonTypes';
import type { Company } from '../../people';

export type ButtonType = keyof typeof buttonTypes;

type Texts = Record<string, string>;

export interface Product {
  /** Codes decide in the app what a policy can do; each company has its own. */
  codes: Record<Company, string>;
  /** A detail has the code of its tariff, which is the product's own unless told. */
  tariffs?: Record<Company, string>;
  name: string;
  /** The line of products, which gives a policy its tab and its picture. */
  label: string;
  sector: 'A' | 'R' | 'V';
  expiresInDays: number;
  /** From its first day to its last; a year unless told. */
  lastsDays?: number;
  premium?: number;
  /** What only lists of policies tell. */
  card?: Partial<InsuranceRecord>;
  cardInfo?: Texts;
  /** What only a policy's detail tells. */
  detail?: Partial<DetailRecord>;
  detailInfo?: Texts;
  goods: GoodRecord[];
  registry?: Texts;
  /** What the customer is to do next. */
  button?: ButtonType;
}
