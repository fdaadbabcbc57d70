import type { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { ImageKey } from '@/ui/images';
import type { InsuranceButtonModel } from './insuranceButton';
import type { InsuranceRecord } from './insuranceRecord';
import { readCard } from './readCard';

/** A policy in a list. */
export interface InsuranceCardModel {
  /** Policy key. */
  id: string;
  title?: string;
  insuranceNumber?: string;
  productCode?: string;
  productLumoCode?: string;
  labelWebType: string;
  type: InsuranceTypes;
  icon: ImageKey;
  isActive?: boolean;
  /** Sector code of the backend, see `Settore`. */
  sector?: string;
  price?: number;
  heapPrize?: number;
  plate?: string;
  address?: string;
  code?: string;
  creationDate: string;
  /** Expiry date in the backend's format. */
  expiredDateJson?: string;
  vehicle?: { code?: string; brand?: string; model?: string };
  codeBlackBox?: string;
  iorpProduct?: string;
  agencyCode?: string;
  linkTypePassRe?: string;
  isCuralisProduct: boolean;
  redemptionValue?: number;
  infoLabel: string;
  infoValue: string;
  priceLabel: string;
  priceValue: string;
  centPriceValue: string;
  warning: boolean;
  /** True if the purchase isn't completed yet. */
  documentLock: boolean;
  /** `button` and `expiredDate` are added when the buttons have loaded. */
  button?: InsuranceButtonModel;
  expiredDate?: string;
}

export class InsuranceCardModel {
  constructor(record: InsuranceRecord) {
    Object.assign(this, readCard(record));
  }
}
