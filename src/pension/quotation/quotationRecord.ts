import { Gender, type UserModel } from '@/access/models/user';
import { localeManager } from '@/core/texts/localeManager';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { IORPProducts } from '@/policies/model/pension/iorpProducts';
import type { SupplementaryPension } from '@/policies/model/pension/supplementaryPension';

const getPaidPremiums = ({ valuesSaves }: InsuranceDetailModel) => {
  const wanted = localeManager('insurances.heap_prizes').toLowerCase();
  const amount = valuesSaves?.find(({ label }) => label.toLowerCase() === wanted)?.value ?? '';
  return amount.replace('€', '').trim();
};

/** The names contain the fund's position, which also counts funds whose share is unreadable. */
const getFunds = ({ funds }: InsuranceDetailModel) =>
  Object.fromEntries(
    (funds?.Fondi ?? []).flatMap(({ CodiceFondo, Percentuale }, index) =>
      Number.isNaN(Number(Percentuale))
        ? []
        : [
            [`codiceFondo${index + 1}`, CodiceFondo],
            [`percentualeFondo${index + 1}`, Percentuale],
          ],
    ),
  );

/** Data that the quotation website fills in by itself. */
export const getQuotationRecord = (
  user: UserModel,
  insurance: InsuranceDetailModel,
  pension: SupplementaryPension,
) => ({
  action: 'previcomp',
  nome: user.name,
  cognome: user.lastName,
  codiceFiscale: user.fiscalCode,
  sesso: user.gender === Gender.MALE ? 'Maschile' : 'Femminile',
  tariffa: insurance.productCode?.slice(0, 3),
  edizione: insurance.productCode?.charAt(3),
  cumuloPremi: getPaidPremiums(insurance),
  numeroAdesione: insurance.number,
  dataPrimaAdesione: pension.pensionFundStartingDate,
  dataAdesione: pension.supplementaryPensionStartingDate,
  versamentoAnnuale: pension.amountYearlyPremium,
  maturato: pension.amountAccrued,
  importoAnt75: pension.amountOfAdvances75,
  importoAnt30: pension.amountOfAdvances30,
  dataNascita: user.birthDate?.replaceAll('-', '/'),
  ...getFunds(insurance),
  ...(insurance.iorpProduct === IORPProducts.palinor && {
    profiloInvestimento: pension.programmedInvestmentProfileValue || undefined,
  }),
});
