import { isNothingLeft } from '../refunds/calculateDiscount';
import { BTT_PAGA_RATA, BTT_RINNOVO, BTT_RINNOVO_MEF } from '../vocabulary/buttonTypes';

/** Template codes of the e-mails about a payment. */
const TemplateCodes = {
  renewalGenericAgency: 'SHP001',
  renewalGenericUser: 'SHP002',
  genericAgency: 'SHP003',
  genericUser: 'SHP004',
  renewalDiscountAgency: 'SHP005',
  renewalDiscountUser: 'SHP006',
  installmentDiscountAgency: 'SHP007',
  installmentDiscountUser: 'SHP008',
  renewalDiscountZeroAgency: 'SHP009',
  installmentDiscountZeroAgency: 'SHP009',
  renewalDiscountZeroUser: 'SHP010',
  installmentDiscountZeroUser: 'SHP010',
} as const;

const payments: Record<string, 'renewal' | 'installment' | undefined> = {
  [BTT_RINNOVO]: 'renewal',
  [BTT_RINNOVO_MEF]: 'renewal',
  [BTT_PAGA_RATA]: 'installment',
};

interface Options {
  hasVoucher: boolean;
  isUser: boolean;
  /** Amount due after the voucher. */
  premium?: string;
}

const getSubject = (type: string, { hasVoucher, premium }: Options) => {
  const payment = payments[type];
  if (payment && hasVoucher) return `${payment}Discount${isNothingLeft(premium) ? 'Zero' : ''}` as const;
  return payment === 'renewal' ? 'renewalGeneric' : 'generic';
};

export const getTemplateCodeByTypeAndOptions = (type: string, options: Options) =>
  TemplateCodes[`${getSubject(type, options)}${options.isUser ? 'User' : 'Agency'}` as const];
