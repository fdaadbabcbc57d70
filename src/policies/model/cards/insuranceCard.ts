import type { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { ImageKey } from '@/ui/images';
import type { InsuranceButtonModel } from './insuranceButton';
import type { InsuranceRecord } from './insuranceRecord';
import { readCard } from './readCard';

/** A policy in lists. */
export interface InsuranceCardModel {
  /** The policy's key. */
  id: string;
  title?: string;
  insuranceNumber?: string;
  productCode?: string;
  productLumoCode?: string;
  labelWebType: string;
  type: InsuranceTypes;
  icon: ImageKey;
  isActive?: boolean;
  /** The backend's own letter. */
  sector?: string;
  price?: number;
  heapPrize?: number;
  plate?: string;
  address?: string;
  code?: string;
  creationDate: string;
  /** As the backend writes it. */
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
  /** Its purchase is still to be concluded. */
  documentLock: boolean;
  /** These two come with the buttons. */
  button?: InsuranceButtonModel;
  expiredDate?: string;
}

export class InsuranceCardModel {
  constructor(record: InsuranceRecord) {
    Object.assign(this, readCard(record));
  }
}
