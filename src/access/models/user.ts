import { Flags, type PrivacyFlag, type PrivacyFlags } from '@/access/models/privacyFlags';
import { clock } from '@/core/clock';
import { isEmployee } from '@/core/configuration/employees';
import { dayjs } from '@/core/dayjs';
import type { RefundModel } from '@/policies/model/refunds/refund';
import type { BehaviourModel, CampaignModel } from './campaigns';
import { copiedTexts, getAddress, type Agreement, type ClientRecord } from './clientRecord';
import { ClientType, getClientType } from './clientType';
import type { KnmnvModel } from './knmnv';
import { renameFields } from './renameFields';

export const Gender = { MALE: 'maschio', FEMALE: 'femmina' } as const;

const REFUNDS_SEGMENT = 'RISTORNI';
const WELLNESS_AGREEMENT = 'CW';
const STEPS_IN_FIRST_YEAR = 135000;
const STEPS = 180000;

interface Refunds {
  commonRefunds: RefundModel[];
  specialRefunds: RefundModel[];
}

const privacyFlagsOf = (valueOf: (flag: PrivacyFlag) => string | undefined): PrivacyFlags =>
  Object.fromEntries(Object.values(Flags).map((flag) => [flag, valueOf(flag)]));

const rows = (descriptions: Record<string, string | undefined>) =>
  Object.entries(descriptions).flatMap(([title, description]) =>
    description ? [{ title, description }] : [],
  );

/** The fiscal code adds 40 to a woman's day of birth. */
const getGenderFromFiscalCode = (fiscalCode?: string) => {
  const day = parseInt(fiscalCode?.slice(9, 11) ?? '', 10);
  if (day >= 1 && day <= 31) return Gender.MALE;
  if (day >= 41 && day <= 71) return Gender.FEMALE;
  return undefined;
};

const toWellness = ({ DataInizioValidita, DataFineValidita, Polizza }: Agreement) => ({
  initialDate: new Date(DataInizioValidita ?? NaN),
  endDate: new Date(DataFineValidita ?? NaN),
  id: Polizza,
});

const startedThisYear = ({ initialDate }: ReturnType<typeof toWellness>) =>
  dayjs(clock.now()).diff(initialDate, 'year') < 1;

const totalOf = (refunds: RefundModel[]) => {
  const euros = refunds.reduce((sum, { remainingAmount }) => sum + parseInt(remainingAmount, 10), 0);
  return euros > 0 ? `${euros},00` : '0,00';
};

const readCustomer = (record: ClientRecord) => {
  const clientType = getClientType(record.DescTipoCliente);
  const isCompany = clientType === ClientType.giuridicPerson;
  const displayName = (isCompany ? record.RagioneSociale : record.Nome) || '';
  const address = getAddress(record, isCompany);
  /** `address` keeps the punctuation around missing parts; this one is shown. */
  const shownAddress = address.replace(' ,', ',').replace(/^, |,? ?\(\)$/g, '');
  const birthDate = record.Datanascita && dayjs(record.Datanascita).format('DD-MM-YYYY');
  const wellnessInfo = record.ConvenzioniAttive?.filter(
    ({ CodiceConvenzione }) => CodiceConvenzione?.toUpperCase() === WELLNESS_AGREEMENT,
  ).map(toWellness);

  return {
    ...renameFields(copiedTexts, record),
    hasLoyalty: false,
    clientType,
    displayName,
    /** Companies have no last name: agencies and partners get the company's name instead. */
    surname: record.Cognome || (isCompany ? displayName : undefined),
    clientCode: record.CodiceCliente || record.CodiceUtente,
    birthDate,
    address,
    privacyFlags: privacyFlagsOf((name) => record[name]),
    isRefundPresent: record.Segmenti?.includes(REFUNDS_SEGMENT) ?? false,
    generalInformation: isCompany
      ? rows({ 'Indirizzo:': shownAddress, 'Ragione sociale:': displayName })
      : rows({
          'Nome:': record.Nome,
          'Cognome:': record.Cognome,
          'Data di nascita:': birthDate,
          'Indirizzo di residenza:': shownAddress,
        }),
    contactsInformation: rows({ 'Email:': record.Email, 'Telefono cellulare:': record.NumeroCellulare }),
    professionInformation: rows({
      [isCompany ? 'Macro Settore:' : 'Condizione Professionale:']: record.DescCondizioneProfessionale,
      [isCompany ? 'Settore:' : 'Professione:']: record.Professione,
    }),
    target: record.Segmenti?.join(',') ?? 'BASE',
    cce: record.ConsensoContrattualeElettronico,
    isDefaultAgency: isEmployee(record.CodiceAgenzia),
    isWellnessEnabled: Boolean(wellnessInfo?.length),
    wellnessInfo,
    steps: wellnessInfo?.some(startedThisYear) ? STEPS_IN_FIRST_YEAR : STEPS,
    gender: isCompany ? undefined : getGenderFromFiscalCode(record.CodiceFiscale),
    refunds: { commonRefunds: [], specialRefunds: [] } as Refunds,
    totalRefund: {} as Partial<Record<keyof Refunds | 'total', string>>,
  };
};

type Customer = ReturnType<typeof readCustomer>;

export interface UserModel extends Readonly<Customer> {
  /** Loaded after the record. */
  readonly ccu?: string;
  readonly knmnv?: KnmnvModel[];
}

/** The signed-in customer. Immutable: each change returns a copy, so that screens rerender. */
export class UserModel {
  static readonly DefaultPrivacyFlags = privacyFlagsOf(() => '1');

  /** The contract key at the customer's own agency. */
  static readonly findKMNVOf = ({ knmnv, agencyCode }: UserModel) =>
    knmnv?.find(({ agencyId }) => agencyId === agencyCode)?.knmnv;

  constructor(record: ClientRecord) {
    Object.assign(this, readCustomer(record));
  }

  with(changes: Partial<UserModel>): UserModel {
    return Object.assign(Object.create(UserModel.prototype), this, changes);
  }

  /**
   * Changes only the copied texts and the consents. Derived fields stay as they are until the record is
   * reloaded.
   */
  edit(fields: ClientRecord) {
    const texts = Object.entries(renameFields(copiedTexts, fields)).filter(([, text]) => text !== undefined);
    const privacyFlags = privacyFlagsOf((flag) => fields[flag] ?? this.privacyFlags[flag]);
    return this.with({ ...Object.fromEntries(texts), privacyFlags });
  }

  addRefunds(refunds: RefundModel[], specialTitles: string[]) {
    const isSpecial = ({ offerTitle }: RefundModel) => specialTitles.includes(offerTitle ?? '');
    const specialRefunds = refunds.filter(isSpecial);
    const commonRefunds = refunds.filter((refund) => !isSpecial(refund));
    return this.with({
      refunds: { specialRefunds, commonRefunds },
      totalRefund: {
        specialRefunds: totalOf(specialRefunds),
        commonRefunds: totalOf(commonRefunds),
        total: totalOf(refunds),
      },
    });
  }

  checkIsLoyalty(campaigns: CampaignModel[], loyaltyCodes: string[]) {
    return this.with({ hasLoyalty: campaigns.some(({ code = '' }) => loyaltyCodes.includes(code)) });
  }

  /**
   * The first valid initiative that grants refunds decides. Without one, `isRefundPresent` keeps the value
   * from the customer's segments.
   */
  checkIsRefund(behaviours: BehaviourModel[], campaigns: CampaignModel[], refundCodes: string[]) {
    const behaviour = behaviours.find(({ isValid, code }) => isValid && refundCodes.includes(code));
    if (!behaviour) return this;
    return this.with({ isRefundPresent: campaigns.some(({ code = '' }) => behaviour.values.includes(code)) });
  }
}
