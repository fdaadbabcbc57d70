/*
 * Checks that the agency code of a policy decides whose bank details a payment form shows, both
 * when the form is opened directly and when it is reached through the choice of requests.
 */
import { companyData } from '@/core/configuration/companyData';
import { AdditionalPaymentEmployee } from '../additionalPayment/AdditionalPaymentEmployee';
import { ChooseOtherRequest } from '../otherRequests/ChooseOtherRequest';
import { RecurringPremiumVariation } from '../premiumVariation/RecurringPremiumVariation';
import { press, renderChangeForm } from '../testing';

jest.useFakeTimers();

const { corvena, lusenta } = companyData;

/**
 * Compares the text of the whole page, line breaks included, so the IBAN and the beneficiary must
 * stand on consecutive lines.
 */
const expectTransferTo = ({ iban, legalName }: Record<'iban' | 'legalName', string>) =>
  expect(document.body.textContent).toContain(`IBAN - ${iban}\nBENEFICIARIO - ${legalName}\n`);

test.each([
  ['259', corvena],
  ['905', lusenta],
])('customers of agency %s pay their own company, and get its forms', async (agencyCode, company) => {
  const { requestsTo } = await renderChangeForm('AdditionalPaymentEmployee', AdditionalPaymentEmployee, {
    params: { agencyCode },
  });
  expectTransferTo(company);
  // The blank forms are requested once, with the code of the same agency.
  expect(requestsTo('GetAlberoDocumentiIORP')).toEqual([
    expect.objectContaining({ CodiceContrattoPIP: agencyCode }),
  ]);
});

test('a form that is opened by the choice of requests names the same company', async () => {
  // The target form must be registered in `screens`, because the choice navigates to it.
  await renderChangeForm('ChooseOtherRequestEmployee', ChooseOtherRequest, {
    params: { agencyCode: '905' },
    screens: { RecurringPremiumVariationEmployee: RecurringPremiumVariation },
  });
  await press('Variazione premio ricorrente');
  expectTransferTo(lusenta);
});
