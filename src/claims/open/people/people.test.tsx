import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { type InvolvedPersonData, InvolvedPersonRole } from '@/claims/models/involvedPerson';
import { navigateBack } from '@/core/navigation/navigator';
import { getOpenRoutes, swipeBack } from '@/core/navigation/testing';
import { beginOpenAccidentAction, setOpenAccidentDriverCodeAction } from '../actions';
import { DriverCodeIndicators } from '../models/choices';
import { renderClaimPage } from '../testing';
import { DriverFields } from './DriverFields';
import { InvolvedPeoplePresencePage } from './InvolvedPeoplePresencePage';
import { OpenAccidentInvolvedPerson } from './OpenAccidentInvolvedPerson';
import { isPersonSet } from './personFields';

const person = (name: string, more = {}) =>
  ({ type: 'simple-personal-data', nominative: 0, name, surname: 'Riva', ...more }) as InvolvedPersonData;

const field = (title: string) => screen.getByRole('combobox', { name: new RegExp(`^${title}`) });
const press = (name: string) => fireEvent.click(screen.getAllByRole('button', { name }).at(-1)!);
const type = (label: string, value: string) =>
  fireEvent.change(screen.getByRole('textbox', { name: label }), { target: { value } });

const choose = (title: string, option: string) => {
  fireEvent.click(field(title));
  press(option);
};

const isFormGone = () => waitFor(() => expect(getOpenRoutes()).toEqual(['OpenAccidentDetail']));

test.each([
  [{}, true],
  [{ name: 'Anna-Maria', surname: "D'Angelo" }, true],
  [{ surname: '-' }, false],
  [{ name: 'Noè', fiscalCodeOrVar: '12345678901', email: 'a@b.it', phoneNumber: '+39 3335550177' }, true],
  [{ fiscalCodeOrVar: 'AAAAAAAAAAAAAAAA' }, false],
  [{ email: 'a@b' }, false],
  [{ phoneNumber: '33355501' }, false],
])('a person with %j can be saved: %s', (more, isSet) => {
  expect(isPersonSet({ name: 'Chiara', surname: 'Riva', ...more })).toBe(isSet);
});

const openPeople = (witnesses: InvolvedPersonData[] = []) =>
  renderClaimPage(
    InvolvedPeoplePresencePage,
    { involvedPeople: { witnesses } },
    { screens: { OpenAccidentInvolvedPerson } },
  );

test('a witness is added only when saved, and only once', async () => {
  const { getDraft } = openPeople();
  choose('Presenza testimoni', 'Si');
  press('Chiudi');
  await isFormGone();
  expect(getDraft().involvedPeople?.witnesses).toEqual([]);
  expect(field('Presenza testimoni').getAttribute('aria-label')).toBe('Presenza testimoni No');

  choose('Presenza testimoni', 'Si');
  type('Nome', ' Chiara ');
  type('Cognome', 'Riva');
  const save = screen.getByRole('button', { name: 'Salva' });
  fireEvent.click(save);
  fireEvent.click(save);
  await isFormGone();
  expect(getDraft().involvedPeople?.witnesses).toEqual([person('Chiara')]);
  expect(field('Presenza testimoni').getAttribute('aria-label')).toBe('Presenza testimoni Si');
});

test('an edited witness keeps the position in the list; removed ones disappear', async () => {
  const { getDraft } = openPeople([person('Chiara'), person('Ugo'), person('Ada')]);
  press('Modifica Ugo Riva');
  type('Nome', 'Ugone');
  press('Salva');
  await isFormGone();
  const names = () => getDraft().involvedPeople?.witnesses?.map(({ name }) => name);
  expect(names()).toEqual(['Chiara', 'Ugone', 'Ada']);

  press('Elimina Chiara Riva');
  expect(names()).toEqual(['Ugone', 'Ada']);
  choose('Presenza testimoni', 'No');
  expect(names()).toEqual([]);
});

test('the form asks whether people were injured, but not for their data', () => {
  const { getDraft, goToNextPage } = openPeople();
  choose('Presenza feriti', 'Si');
  expect(getDraft().involvedPeople).toMatchObject({ isInjuredPresent: true, injured: [] });
  expect(getOpenRoutes()).toEqual(['OpenAccidentDetail']);
  press('Continua');
  expect(goToNextPage).toHaveBeenCalledWith(12);
});

const openDriver = () =>
  renderClaimPage(
    ({ openAccident }) => <DriverFields openAccident={openAccident} role={InvolvedPersonRole.driver} />,
    {},
    { screens: { OpenAccidentInvolvedPerson } },
  );

test.each([
  ['the cross', () => press('Chiudi')],
  ['the back button', () => navigateBack()],
  ['a swipe', () => swipeBack()],
])("closing a driver's form by %s clears the choice of the driver", async (_, leave) => {
  const { getDraft } = openDriver();
  choose('Conducente', 'Altra persona');
  expect(getDraft().driverData?.code).toBe(DriverCodeIndicators.otherPerson);
  act(leave);
  await isFormGone();
  expect(getDraft().driverData?.code).toBeUndefined();
  expect(field('Conducente').getAttribute('aria-label')).toMatch(/ -$/);
});

test('a saved driver is kept until another option is chosen', async () => {
  const { getDraft } = openDriver();
  choose('Conducente', 'Altra persona');
  type('Nome', 'Ugo');
  type('Cognome', 'Riva');
  press('Salva');
  await isFormGone();
  expect(getDraft().driverData).toEqual({ code: 'TP', personalData: person('Ugo') });

  choose('Conducente', 'Contraente');
  expect(getDraft().driverData).toEqual({ code: 'CO', personalData: undefined });
});

test("a driver's form that closes after another claim has started doesn't change that claim", async () => {
  const { getDraft, dispatch } = openDriver();
  choose('Conducente', 'Altra persona');
  act(() => {
    dispatch(beginOpenAccidentAction('1/120+1', 'OpenAccidentDetail-2'));
    dispatch(setOpenAccidentDriverCodeAction(DriverCodeIndicators.contractor));
    navigateBack();
  });
  await isFormGone();
  expect(getDraft().driverData?.code).toBe(DriverCodeIndicators.contractor);
});
