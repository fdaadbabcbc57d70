import { localeManager } from '@/core/texts/localeManager';
import { optionalTitle } from '@/core/texts/optionalTitle';
import type { TextKey } from '@/core/texts/textKey';
import { summaryRow, type SummaryRow } from '@/ui/flow/summaryRow';
import type { InvolvedPerson } from '../../models/involvedPerson';
import {
  getAuthorityLabelFromCode,
  getBaremeLabelFromCode,
  getCounterpartLabelFromCode,
  getDriverLabelFromCode,
  getSignatureLabelFromCode,
} from './choices';
import type { ClaimDraft } from './claimDraft';
import { OpenAccidentsPages } from './pages';
import { getPlaceDataFormattedOutput } from './place';

const NONE = '-';

const textOf = (key?: TextKey) => (key ? localeManager(key) : NONE);

const nameOf = (person?: InvolvedPerson) => (person ? `${person.name ?? ''} ${person.surname ?? ''}` : NONE);

const place = ({ accidentData }: ClaimDraft) =>
  summaryRow('openAccident.accident_place', getPlaceDataFormattedOutput(accidentData?.place));

const date = ({ accidentData }: ClaimDraft) =>
  summaryRow('openAccident.accident_date', accidentData?.date ?? '');

const authority = ({ accidentData }: ClaimDraft): SummaryRow => ({
  title: optionalTitle('openAccident.authority_intervened'),
  description: textOf(getAuthorityLabelFromCode(accidentData?.authorityCode)),
});

const dynamics = ({ accidentData }: ClaimDraft) =>
  summaryRow('openAccident.event_dynamics', accidentData?.eventDynamics || NONE);

const phoneNumber = ({ accidentData }: ClaimDraft) =>
  summaryRow('booking.booking_insured_picker_phone_number_label', accidentData?.phoneNumber || NONE);

const people = ({ driverData, counterpartData }: ClaimDraft) => [
  summaryRow('openAccident.driver', textOf(getDriverLabelFromCode(driverData?.code))),
  summaryRow('openAccident.driver_name_surname', nameOf(driverData?.personalData)),
  summaryRow('openAccident.counterpart_plate', counterpartData?.vehiclePlate ?? ''),
  summaryRow('openAccident.counterpart_driver', textOf(getCounterpartLabelFromCode(counterpartData?.code))),
  summaryRow('openAccident.driver_name_surname', nameOf(counterpartData?.personalData)),
];

const circumstances = ({ accidentData }: ClaimDraft) => [
  summaryRow(
    'openAccident.your_vehicle',
    textOf(getBaremeLabelFromCode(accidentData?.driverAccidentBaremeCode)),
  ),
  summaryRow(
    'openAccident.counterpart',
    textOf(getBaremeLabelFromCode(accidentData?.counterpartAccidentBaremeCode)),
  ),
];

const signature = ({ agreementData }: ClaimDraft) =>
  summaryRow('openAccident.signature_indicator', textOf(getSignatureLabelFromCode(agreementData?.signature)));

const carShop = ({ cartoolData }: ClaimDraft): SummaryRow[] => [
  { title: textOf(cartoolData?.type) },
  summaryRow('openAccident.car_shop_name', cartoolData?.name || NONE),
  summaryRow('insurances.address', cartoolData?.address || NONE),
];

interface Recap {
  title: TextKey;
  rows: (draft: ClaimDraft) => SummaryRow[];
  showEmptyRows?: boolean;
}

const dataInput: Recap = {
  title: 'openAccident.accident_dynamics',
  rows: (draft) => [place(draft), date(draft), authority(draft), dynamics(draft)],
};

const carShopChoice: Recap = { title: 'openAccident.pick_car_shop', rows: carShop };

const recaps: Partial<Record<OpenAccidentsPages, Recap>> = {
  [OpenAccidentsPages.kaskoAccidentDataInput]: dataInput,
  [OpenAccidentsPages.carOtherAccidentDataInput]: dataInput,
  [OpenAccidentsPages.otherAccidentDataInput]: dataInput,
  [OpenAccidentsPages.homeAccidentDataInput]: {
    title: 'openAccident.accident_dynamics',
    rows: (draft) => [place(draft), date(draft), authority(draft), phoneNumber(draft), dynamics(draft)],
  },
  [OpenAccidentsPages.meAndCounterpartAccidentDataInput]: {
    title: 'openAccident.accident_dynamics_info',
    rows: (draft) => [place(draft), date(draft), ...people(draft)],
  },
  [OpenAccidentsPages.chooseBaremeAccidentReasons]: {
    title: 'openAccident.accident_dynamics_circumstances',
    rows: circumstances,
    showEmptyRows: true,
  },
  [OpenAccidentsPages.meAndCounterpartLastDataInput]: {
    title: 'openAccident.accident_dynamics_other_info',
    rows: (draft) => [authority(draft), signature(draft), dynamics(draft)],
  },
  [OpenAccidentsPages.chooseCartoolType]: carShopChoice,
  [OpenAccidentsPages.chooseCartoolTypeCounterpart]: carShopChoice,
};

export const getOpenAccidentPageTitle = (page: OpenAccidentsPages) => {
  const recap = recaps[page];
  if (!recap) throw new Error('SummaryType is not supported');
  return localeManager(recap.title);
};

export const getOpenAccidentPageSummaryData = (page: OpenAccidentsPages, draft: ClaimDraft) => {
  const recap = recaps[page];
  if (!recap) throw new Error('summaryType is not supported');
  const rows = recap.rows(draft);
  return recap.showEmptyRows ? rows : rows.filter(({ description }) => description !== NONE);
};
