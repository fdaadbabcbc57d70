import type { InsuranceRecord } from '@/policies/model/cards/insuranceRecord';
import type { DetailRecord, GoodRecord } from '@/policies/model/detail/detailRecord';
import type * as buttonTypes from '@/policies/model/vocabulary/buttonTypes';
import type { Company } from '../../people';

export type ButtonType = keyof typeof buttonTypes;

type Texts = Record<string, string>;

export interface Product {
  /** Product codes, by company. The app derives a policy's features from them. */
  codes: Record<Company, string>;
  /** Tariff codes in the policy's detail, the product codes by default. */
  tariffs?: Record<Company, string>;
  name: string;
  /** Product line, which determines the policy's category and image. */
  label: string;
  sector: 'A' | 'R' | 'V';
  expiresInDays: number;
  /** Duration in days, a year by default. */
  lastsDays?: number;
  premium?: number;
  /** Fields that only lists of policies contain. */
  card?: Partial<InsuranceRecord>;
  cardInfo?: Texts;
  /** Fields that only a policy's detail contains. */
  detail?: Partial<DetailRecord>;
  detailInfo?: Texts;
  goods: GoodRecord[];
  registry?: Texts;
  /** Type of the button for the next action. */
  button?: ButtonType;
}
