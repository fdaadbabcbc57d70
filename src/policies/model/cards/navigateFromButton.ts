import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { differenceBetween, today } from '../rules/days';
import * as types from '../vocabulary/buttonTypes';
import { getButtonId, type InsuranceButtonModel } from './insuranceButton';

const DAYS_TO_ASK = 45;

/** The price of a renewal can be requested in the last 45 days, days of grace included. */
const isTooEarly = ({ description, info }: InsuranceButtonModel) => {
  const daysOfGrace = parseInt(info.additionalInfo.ggMora || '0', 10);
  return differenceBetween(today(), description) + daysOfGrace >= DAYS_TO_ASK;
};

const getParams = ({ key, info }: InsuranceButtonModel) => ({ insuranceKey: key, button: getButtonId(info) });

const discoverRenewal = (button: InsuranceButtonModel) =>
  navigateTo(Screens.discoverRenewal, getParams(button));

const pressHandlers: Record<string, ((button: InsuranceButtonModel) => void) | undefined> = {
  [types.BTT_RINNOVO]: discoverRenewal,
  [types.BTT_RINNOVO_MEF]: discoverRenewal,
  [types.BTT_CHIEDI_RINNOVO]: (button) =>
    navigateTo(Screens.askRenewRequest, { ...getParams(button), disabled: isTooEarly(button) }),
  [types.BTT_PAGA_RATA]: (button) => navigateTo(Screens.installment, getParams(button)),
  [types.BTT_VAI_IN_AGENZIA]: () => navigateTo(Screens.yourAgency),
};

/** Opens the screen of a policy's action button. Some buttons are only informative and open nothing. */
export const navigateFromButton = (button: InsuranceButtonModel) => pressHandlers[button.info.type]?.(button);
