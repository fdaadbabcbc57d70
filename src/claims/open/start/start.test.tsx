/*
 * Renders the first pages of the claim one at a time through renderClaimPage and checks what a
 * choice stores and which page Continua asks for. Most tests look at the draft or at the mocked
 * goToNextPage, so no real page change is needed. The last test also registers the info screen,
 * because its help button really navigates.
 */
import { fireEvent, screen } from '@testing-library/react';
import { AccidentType } from '@/core/kinds/accidentType';
import { getTopRoute } from '@/core/navigation/navigator';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { OpenAccidentPageInfo } from '../info/OpenAccidentPageInfo';
import { CoverageType } from '../models/kinds';
import { OpenAccidentsPages as pages } from '../models/pages';
import { renderClaimPage } from '../testing';
import { CarAccidentStartPage } from './CarAccidentStartPage';
import { ChooseCoverageTypePage } from './ChooseCoverageTypePage';
import { ChooseCristalCompanyPage } from './ChooseCristalCompanyPage';
import { SelectPlatePage } from './SelectPlatePage';

/**
 * The cast lets a test name just the policy fields that its page reads.
 */
const policyWith = (parts: Partial<InsuranceDetailModel>) => ({ policy: parts as InsuranceDetailModel });
/**
 * This press is synchronous and advances no timers, unlike the awaited helper used by the tests of
 * whole screens.
 */
const press = (name: string) => fireEvent.click(screen.getByText(name));

test('the next button is enabled once a car is selected', () => {
  // AA is listed twice on purpose and must appear once.
  const { goToNextPage, getDraft } = renderClaimPage(
    SelectPlatePage,
    policyWith({ plates: ['AA', 'BB', 'AA'] }),
  );
  expect(screen.getAllByText('AA')).toHaveLength(1);
  // Pressing on without a choice must do nothing; the same button works after BB is chosen.
  press('Continua');
  expect(goToNextPage).not.toHaveBeenCalled();
  press('BB');
  press('Continua');
  expect(getDraft().plate).toBe('BB');
  expect(goToNextPage).toHaveBeenCalledWith(pages.carAccidentStart);
});

test.each([
  ['Solo il mio veicolo', AccidentType.me, pages.chooseCoverageType],
  ['Il mio e un altro veicolo', AccidentType.meAndCounterpart, pages.meAndCounterpartAccidentDataInput],
  ['Altro', AccidentType.carOther, pages.carOtherAccidentDataInput],
])('the accident type "%s" continues on its own page', (title, accidentType, next) => {
  // The type is put in the draft up front, so Continua has a chosen option to follow whatever the
  // mocked chooseAccidentType does with the press.
  const { chooseAccidentType, goToNextPage } = renderClaimPage(CarAccidentStartPage, { accidentType });
  press(title);
  expect(chooseAccidentType).toHaveBeenCalledWith(accidentType);
  press('Continua');
  expect(goToNextPage).toHaveBeenCalledWith(next);
});

test.each([
  ['Cristalli', { glasses: true }, CoverageType.cristal, pages.chooseCristalCompany],
  ['Kasko', { kasko: true }, CoverageType.kasko, pages.kaskoAccidentDataInput],
  ['Altro', {}, CoverageType.other, pages.carOtherAccidentDataInput],
])('the cover "%s" can only be chosen if the policy has it', (title, covers, type, next) => {
  const { goToNextPage, getDraft } = renderClaimPage(ChooseCoverageTypePage, policyWith(covers));
  // Presses the covers that this row's policy lacks, which must leave the draft untouched. The row
  // for Kasko presses Cristalli, and the row for Altro presses both, as its policy has neither.
  ['Cristalli', 'Kasko'].filter((other) => other !== title).forEach(press);
  expect(getDraft().coverageType).toBeUndefined();
  press(title);
  press('Continua');
  expect(getDraft().coverageType).toBe(type);
  expect(goToNextPage).toHaveBeenCalledWith(next);
});

test('the help button explains the cover for broken glass on top of the choice of the repairer', () => {
  // The info screen has to be registered, or the help button would have nothing to show.
  renderClaimPage(ChooseCristalCompanyPage, {}, { screens: { OpenAccidentPageInfo } });
  fireEvent.click(screen.getByRole('button', { name: 'bottone aiuto' }));
  expect(screen.getByText('Come funziona la copertura cristalli?')).toBeTruthy();
  press('Ho capito');
  // Closing the explanation uncovers the claim screen, which shows that the help was opened on top
  // and did not replace it.
  expect(getTopRoute()?.name).toBe('OpenAccidentDetail');
});
