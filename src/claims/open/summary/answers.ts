/*
 * Turns the draft into what the summary screen shows: the choices with their translated texts, and
 * the pages whose input is repeated. It holds no state and changes nothing, so the result follows
 * from the draft and the current texts. An answer that doesn't apply keeps its place in the list
 * but has no value, and the screen leaves it out.
 */
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { AccidentType } from '@/core/kinds/accidentType';
import { capitalizeFirstLetter } from '@/core/formatters/texts';
import { localeManager } from '@/core/texts/localeManager';
import type { TextKey } from '@/core/texts/textKey';
import { getCarShopPages } from '../carShop/carShopPages';
import type { ClaimDraft } from '../models/claimDraft';
import { CoverageType } from '../models/kinds';
import { OpenAccidentsPages as pages } from '../models/pages';

/** A choice in the summary, with the page where it can be changed. */
export interface Answer {
  /**
   * Already translated, and also used by the screen as the key of the row.
   */
  title: string;
  /**
   * Undefined when the question wasn't answered or doesn't apply; the row is then hidden.
   */
  value?: string;
  /**
   * Undefined means that the answer can't be changed. Test for exactly that, since 0 is a valid
   * page.
   */
  page?: pages;
}

/**
 * Accepts false besides undefined, so callers can write a condition with && and get an answer
 * without a value when it fails.
 */
const answer = (title: TextKey, value: TextKey | false | undefined, page: pages): Answer => ({
  title: localeManager(title),
  value: value ? localeManager(value) : undefined,
  page,
});

/** Only claims on a car policy have a page for the plate. */
export const getPlateAnswer = ({ plate, policy, accidentType }: ClaimDraft): Answer => ({
  title: capitalizeFirstLetter(localeManager('insurances.plate')),
  value: plate,
  page:
    policy?.type === InsuranceTypes.auto && accidentType !== AccidentType.other
      ? pages.selectPlate
      : undefined,
});

/**
 * Weather damage has three states: undefined hides the row, while false is a real answer and shows
 * no. A chosen good counts only while the current cause has goods, so one left over from an
 * earlier cause stays hidden.
 */
const getHomeAnswers = ({ homeDamage, isWeatherDamage, selectedCausal, selectedGood }: ClaimDraft) => [
  answer('openAccident.open_accident_home_summary_damage_type', homeDamage, pages.homeAccidentStart),
  answer(
    'openAccident.open_accident_home_summary_weather_damage',
    isWeatherDamage === undefined ? undefined : isWeatherDamage ? 'common.yes' : 'common.no',
    pages.checkIsWeatherDamage,
  ),
  answer('openAccident.open_accident_home_summary_causal', selectedCausal?.title, pages.chooseDamageCause),
  answer(
    'openAccident.open_accident_home_summary_properties',
    selectedCausal?.hasGoods && selectedGood?.title,
    pages.chooseDamagedGoods,
  ),
];

/**
 * The type other is a free-text claim and not a choice from the car page, so it gives no value. A
 * claim of that type without a cover shows no answers at all.
 */
const getCarAnswers = ({ accidentType, coverageType }: ClaimDraft) => [
  answer(
    'openAccident.accident_type',
    accidentType !== AccidentType.other && accidentType,
    pages.carAccidentStart,
  ),
  answer('openAccident.coverage_ragarding_accident', coverageType, pages.chooseCoverageType),
];

/** Choices that the customer made before entering the accident data. */
export const getAnswers = (draft: ClaimDraft): Answer[] =>
  draft.accidentType === AccidentType.home ? getHomeAnswers(draft) : getCarAnswers(draft);

/**
 * The Record type demands an entry for every accident type, so a new type won't compile until its
 * pages are listed here.
 */
const recapped: Record<AccidentType, (draft: ClaimDraft) => pages[]> = {
  // Only kasko has its own form. Every other cover, or none yet, falls back to the general car
  // form.
  [AccidentType.me]: ({ coverageType }) => [
    coverageType === CoverageType.kasko ? pages.kaskoAccidentDataInput : pages.carOtherAccidentDataInput,
  ],
  // Keep the page with the attachments last, because the summary places the files there.
  [AccidentType.meAndCounterpart]: () => [
    pages.meAndCounterpartAccidentDataInput,
    pages.chooseBaremeAccidentReasons,
    pages.meAndCounterpartLastDataInput,
  ],
  [AccidentType.carOther]: () => [pages.carOtherAccidentDataInput],
  [AccidentType.home]: () => [pages.homeAccidentDataInput],
  [AccidentType.other]: () => [pages.otherAccidentDataInput],
};

/** Pages whose input the summary shows. Files were attached on the last one. */
export const getRecappedPages = (draft: ClaimDraft) =>
  draft.accidentType ? recapped[draft.accidentType](draft) : [];

/**
 * Undefined until car shop data is in the draft, which hides that part of the summary.
 */
export const getCarShopPage = (draft: ClaimDraft) => draft.cartoolData && getCarShopPages(draft).choice;
