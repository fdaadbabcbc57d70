/*
 * Checks the summary at two levels. The first tests call the functions behind the answers directly
 * with small drafts. The others open the real screens with a mocked backend and look at the send
 * button, the exit confirmation and the way back to a page. Uploads run through the store, so a
 * test can hold one pending or remove its file and watch the button react.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { AccidentType } from '@/core/kinds/accidentType';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes, swipeBack } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import * as phone from '@/platform/files/files';
import { removeFileLoading, uploadFileLoading } from '@/requests/actions';
import * as actions from '../actions';
import { claimParams, renderClaimScreens, press } from '../host/testing';
import type { StoredCausal } from '../models/causal';
import { SignatureIndicator } from '../models/choices';
import type { ClaimDraft } from '../models/claimDraft';
import { HomeDamages } from '../models/kinds';
import { getAnswers, getPlateAnswer } from './answers';

// File access is mocked, so each upload test has to supply the content that readBase64 returns.
jest.mock('@/platform/files/files');
// Delayed work runs when a test awaits advanceTimers, which is why the screens are read after that
// step.
jest.useFakeTimers();

/**
 * Cause and good share one title on purpose: if the good leaked into the answers, Altro would
 * appear twice instead of once.
 */
const storm = { title: 'openAccident.other', hasGoods: false } as StoredCausal;
const roof = { title: 'openAccident.other' } as ClaimDraft['selectedGood'];

test.each<[string, ClaimDraft, string[]]>([
  ['as free text', { accidentType: AccidentType.other }, []],
  ['on a car', { accidentType: AccidentType.me }, ['Solo il mio veicolo']],
  [
    'on a home whose cause has no goods',
    {
      accidentType: AccidentType.home,
      homeDamage: HomeDamages.theft,
      isWeatherDamage: false,
      selectedCausal: storm,
      selectedGood: roof,
    },
    ['Furto', 'No', 'Altro'],
  ],
])('the summary of a claim %s lists the choices that were made', (_, draft, values) => {
  // Answers without a value become an empty array, which flatMap drops, so just the visible texts
  // are compared.
  expect(getAnswers(draft).flatMap(({ value }) => value ?? [])).toEqual(values);
});

test.each([
  [InsuranceTypes.auto, AccidentType.me, 0],
  [InsuranceTypes.auto, AccidentType.other, undefined],
  [InsuranceTypes.travel, AccidentType.other, undefined],
])('on a policy of kind %d, the plate of "%s" is changed on page %s', (type, accidentType, page) => {
  // Page 0 in the table is a real page, the one for the plate; undefined means that the plate
  // can't be changed.
  const policy = { type } as ClaimDraft['policy'];
  expect(getPlateAnswer({ policy, accidentType, plate: 'GA123BC' }).page).toBe(page);
});

/** Opens the summary of a car claim. */
const openSummary = async (...params: Parameters<typeof renderClaimScreens>) => {
  // The claim screen opens before the type is dispatched, and the summary itself is left to the
  // tests, which first add files or visit pages.
  const claims = renderClaimScreens(...params);
  act(() => navigateTo(Screens.openAccidentDetail, claimParams('car')));
  await act(advanceTimers);
  act(() => void claims.dispatch(actions.setOpenAccidentTypeAction(AccidentType.carOther)));
  return claims;
};

const photo = { name: 'a.jpg', type: 'image/jpeg', size: 4, uri: 'a' };
/**
 * Reads the button anew on each call, so it can be asked before and after a change.
 */
const canSend = () => !screen.getByRole<HTMLButtonElement>('button', { name: 'Invia richiesta' }).disabled;

test('closing the summary asks for confirmation, and sending waits for uploading files', async () => {
  jest.mocked(phone.readBase64).mockResolvedValue('Zm90bw==');
  // This promise never settles, so the upload stays pending for the whole test.
  const { dispatch, getForm } = await openSummary({ UploadFile: () => new Promise(() => {}) });
  act(() => void dispatch(uploadFileLoading({ form: getForm(), field: 'files', document: photo })));
  act(() => navigateTo(Screens.openAccidentSummary));
  await act(advanceTimers);
  expect(screen.getByText('a.jpg')).toBeTruthy();
  // The file is already listed by name, yet sending has to wait for its upload.
  expect(canSend()).toBe(false);

  // The swipe must not close anything by itself: Home, detail and summary stay open until the exit
  // is confirmed.
  act(() => swipeBack());
  expect(getOpenRoutes()).toHaveLength(3);
  await press('Conferma');
  expect(getOpenRoutes()).toEqual(['Home']);
});

test("an employee's claim can't be sent without the report that both drivers signed", async () => {
  jest.mocked(phone.readBase64).mockResolvedValue('Zm90bw==');
  const { dispatch, getForm } = await openSummary(
    { UploadFile: { data: { Id: '77' } }, RemoveFile: {} },
    '259',
  );
  // A two-driver accident with this signature is what makes the report necessary for the
  // employee's agency, '259'. The upload starts in the same step, so the report is there once the
  // timers have run.
  act(() => {
    dispatch(actions.setOpenAccidentTypeAction(AccidentType.meAndCounterpart));
    dispatch(actions.setOpenAccidentSignatureAction(SignatureIndicator.c));
    dispatch(uploadFileLoading({ form: getForm(), field: 'files', document: photo }));
    navigateTo(Screens.openAccidentSummary);
  });
  await act(advanceTimers);
  // Comes first to show that the attached report is enough, so the later refusal can only come
  // from its removal.
  expect(canSend()).toBe(true);
  // The removal ends only after the summary has opened.
  act(() => void dispatch(removeFileLoading(getForm(), photo.name)));
  await act(advanceTimers);
  // Nothing is uploading any more, so it is the missing file that blocks the button.
  expect(canSend()).toBe(false);
});

test('editing an answer opens its page, and drops the pages visited after it', async () => {
  await openSummary();
  // Moves the pager one page past the choice of the accident type, so there is a later page to
  // drop.
  await press('Altro');
  await press('Continua');
  act(() => navigateTo(Screens.openAccidentSummary));
  await act(advanceTimers);
  // More than one button can carry this name while several screens are open, so the last one in
  // the document is taken.
  fireEvent.click(screen.getAllByRole('button', { name: 'Tipologia di evento' }).at(-1)!);
  // The summary has been closed instead of the claim screen being opened a second time.
  expect(getOpenRoutes()).toEqual(['Home', 'OpenAccidentDetail']);
  expect(screen.getByText('Solo il mio veicolo')).toBeTruthy();
  // Without a back button, the page shown is the first one in the pager.
  expect(screen.queryByRole('button', { name: 'Indietro' })).toBeNull();
});
