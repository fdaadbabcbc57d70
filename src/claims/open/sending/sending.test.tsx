/*
 * Drives the summary screen through its send button against canned backend responses, then checks
 * the requests that went out, the open routes, the draft and the logged event. openSummary builds
 * up a car claim and stops on the summary, so a test only has to press and look. Accepted claims
 * must end on Success, while rejected ones must leave the same draft behind an error message. The
 * last two tests cover claims that go out through InvioModuloRichiesta as text, or without needing
 * an upload session.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { AccidentType } from '@/core/kinds/accidentType';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import * as actions from '../actions';
import { claimParams, renderClaimScreens, press } from '../host/testing';
import { CoverageType } from '../models/kinds';

// The automatic mock turns logEvent into a mock function, so the tests can assert on the events it
// receives.
jest.mock('@/platform/thirdParty/analytics');
// Timers are fake, so delayed work waits until a test awaits advanceTimers inside act.
jest.useFakeTimers();

const SEND = 'Invia richiesta';
const place = { address: 'Via Po 1', city: 'Torino', provinceCode: 'TO', nationCode: 'IT' } as const;
const kasko = [
  actions.setOpenAccidentTypeAction(AccidentType.me),
  actions.setOpenAccidentCoverageAction(CoverageType.kasko),
];

/** Opens the summary of a car claim with these answers. */
const openSummary = async (
  responses: Parameters<typeof renderClaimScreens>[0],
  answerActions: object[] = kasko,
  agency?: string,
) => {
  // The detail screen is opened and given time to settle before any answer is dispatched, so that
  // the answers land in a draft that has already started.
  const claims = renderClaimScreens(responses, agency);
  act(() => navigateTo(Screens.openAccidentDetail, claimParams('car')));
  await act(advanceTimers);
  // Place and date go first so that an answer can override them: the row for a claim abroad
  // dispatches a second place with nation 'ES', which has to win over Torino.
  const facts = [actions.setOpenAccidentPlaceAction(place), actions.setOpenAccidentDateAction('01/02/2026')];
  act(() => [...facts, ...answerActions].forEach((action) => claims.dispatch(action as never)));
  act(() => navigateTo(Screens.openAccidentSummary));
  await act(advanceTimers);
  return claims;
};

/**
 * RiferimentoBozza comes back as ID_sinistro in the logged event, which is how the first test
 * recognises 'B1'.
 */
const accepted = { data: { Esito: { CodiceEsito: 'OK' }, RiferimentoBozza: 'B1' } };
/**
 * Calling this without an argument leaves the list undefined, which is a different case from an
 * empty list: the two lead to different messages in the table below.
 */
const refused = (TabellaSegnalazioni?: object[]) => ({
  data: { Esito: { CodiceEsito: 'KO', TabellaSegnalazioni } },
});

test('two quick presses send one claim, which can never be sent again', async () => {
  const { requestsTo, getDraft } = await openSummary({ PostBozzaSinistroCVT: accepted });
  const send = screen.getByText(SEND);
  fireEvent.click(send);
  // The second click comes before any timer has advanced, so it hits the button while the first
  // send may still be under way.
  fireEvent.click(send);
  await act(advanceTimers);
  // Matching against an array also compares its length, so a second request would fail here, while
  // additional fields in the one request are ignored.
  expect(requestsTo('PostBozzaSinistroCVT')).toMatchObject([{ Copertura: 'KASKO', SessionId: 'S' }]);
  expect(logEvent).toHaveBeenCalledWith('richiesta_apertura_sinistri', {
    Tipo_sinistro: 'sinistro_auto_solo_io',
    ID_sinistro: 'B1',
  });
  expect(screen.getByText('Grazie Vitali S.r.l.!')).toBeTruthy();
  // Detail and summary have both left the stack, so the customer can't go back to a screen that
  // would send the claim again.
  expect(getOpenRoutes()).toEqual(['Home', 'Success']);
  expect(getDraft().policy).toBeUndefined();
  await press('Ok');
  expect(getOpenRoutes()).toEqual(['Home']);
});

const sorry = 'Ops! Qualcosa è andato storto... Riprova più tardi';

test.each([
  ['with a reason', refused([{ DescrizioneAnomalia: 'Targa ignota' }]), 'Targa ignota'],
  ['with an empty one', refused([{ DescrizioneAnomalia: '' }]), sorry],
  ['with none', refused([]), 'Si è verificato un errore. Riprova più tardi'],
  ['without a list of them', refused(), sorry],
  ['without an outcome', { data: {} }, sorry],
  ['by a backend that is down', { status: 500 }, sorry],
])('a claim that is rejected %s keeps its draft', async (_, response, reason) => {
  const { getDraft } = await openSummary({ PostBozzaSinistroCVT: response });
  // Kept by reference: the toBe at the end compares identity, so even an equal copy of the draft
  // would fail.
  const draft = getDraft();
  await press(SEND);
  expect(screen.getByText(reason)).toBeTruthy();
  await press('Ho capito');
  expect(getOpenRoutes()).toEqual(['Home', 'OpenAccidentDetail', 'OpenAccidentSummary']);
  expect(getDraft()).toBe(draft);
});

test('sending a claim without an upload session opens one, and shows an error if that fails', async () => {
  // StartSession reads this variable on each call, so one mock can fail at first and succeed after
  // the status changes to 200.
  let status = 500;
  const StartSession = () => ({ status, data: { SessionId: 'S' } });
  const { requestsTo } = await openSummary({ StartSession, PostBozzaSinistroCVT: accepted });
  await press(SEND);
  expect(screen.getByText(sorry)).toBeTruthy();
  await press('Ho capito');
  // The failed session has to stop the claim itself from going out, not just show a message.
  expect(requestsTo('PostBozzaSinistroCVT')).toEqual([]);
  status = 200;
  await press(SEND);
  expect(requestsTo('PostBozzaSinistroCVT')).toMatchObject([{ SessionId: 'S' }]);
});

test('a claim that is sent as text needs no upload session, and shows no session error over its success', async () => {
  const answerActions = [actions.setOpenAccidentTypeAction(AccidentType.carOther)];
  const { requestsTo } = await openSummary({ StartSession: { status: 500 } }, answerActions);
  // Opening the screens may already have asked for a session, so the count is taken before the
  // press and must be unchanged after it.
  const asked = requestsTo('StartSession').length;
  await press(SEND);
  expect(getOpenRoutes()).toEqual(['Home', 'Success']);
  expect(requestsTo('StartSession')).toHaveLength(asked);
});

test.each([
  [
    'without a form of its own',
    [actions.setOpenAccidentTypeAction(AccidentType.carOther)],
    '120',
    /^Città:Torino\n/,
  ],
  [
    'that turned out to lie abroad',
    [...kasko, actions.setOpenAccidentPlaceAction({ nationCode: 'ES' })],
    '120',
    /:ES\n/,
  ],
  ['of an employee', kasko, '259', /<br>/],
])(
  'a claim %s reaches the agency as a text, with the number of its policy',
  async (_, answerActions, agency, text) => {
    // The agency separates the rows: '259' is used for the employee, whose kasko claim goes out as
    // text although the same answers are sent to PostBozzaSinistroCVT in the first test.
    const { requestsTo } = await openSummary({}, answerActions, agency);
    await press(SEND);
    expect(requestsTo('InvioModuloRichiesta')).toMatchObject([
      { Messaggio: expect.stringMatching(text), NumeroPolizza: 'car', SessionId: 'S' },
    ]);
    // Only the last call counts, because the mocked logEvent is shared by the tests of this file.
    // The type is the general 'sinistro_auto' here, even for the kasko rows.
    expect(logEvent).toHaveBeenLastCalledWith(
      expect.anything(),
      expect.objectContaining({ Tipo_sinistro: 'sinistro_auto' }),
    );
    expect(getOpenRoutes()).toEqual(['Home', 'Success']);
  },
);
