import { companyData } from '@/core/configuration/companyData';
import type { DetailRecord } from '@/policies/model/detail/detailRecord';
import { AdditionalPaymentEmployee } from '../additionalPayment/AdditionalPaymentEmployee';
import { RecurringPremiumVariation } from '../premiumVariation/RecurringPremiumVariation';
import { renderChangeForm } from '../testing';

jest.useFakeTimers();

const { corvena, lusenta } = companyData;

test.each([
  ['259', corvena, 'AdditionalPaymentEmployee', AdditionalPaymentEmployee],
  ['905', lusenta, 'AdditionalPaymentEmployee', AdditionalPaymentEmployee],
  ['259', corvena, 'RecurringPremiumVariationEmployee', RecurringPremiumVariation],
  ['905', lusenta, 'RecurringPremiumVariationEmployee', RecurringPremiumVariation],
] as const)(
  'customers of agency %s get the account of their own company (%#)',
  async (agency, company, name, Form) => {
    await renderChangeForm(name, Form, { policy: { raw: { CodiceAgenziaPolizza: agency } as DetailRecord } });
    const { textContent } = document.body;
    expect(textContent).toContain(`IBAN - ${company.iban}\nBENEFICIARIO - ${company.legalName}\n`);
  },
);
