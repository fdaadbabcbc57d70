import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { getUrl, mockEndpoints, getPayload } from '@/core/backend/testing';
import { failed, idle, loading, type LoadState } from '@/core/loadState';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { runWorkers, advanceTimers } from '@/core/workers/testing';
import { postIorpIncrementShowCounterLoadingAction } from '../actions';
import { actionWatcher } from '../watcher';
import { IorpQuestionnaireCard } from './IorpQuestionnaireCard';

jest.useFakeTimers();

test.each<[string, LoadState<object>, string[]]>([
  ['loaded', { ...idle, data: { Fondi: [] } }, ['Questionnaire']],
  ['loading', loading, []],
  ['failed', failed, []],
])('if the funds of the pension are %s, the reminder of the questionnaire is shown', (_, funds, expected) => {
  const { screens } = mockNavigator();
  const detail = { ...idle, data: { iorpProduct: '06' } };
  const { wrapper } = mockStore({ insurances: { insurance: { detail, funds } } });
  const tour = {
    isTutorial: true,
    tooltipFlow: { currentStep: 'insuranceIORPQuestionnaireAlertStep' },
    createTooltip: () => (card: ReactNode) => <div role="dialog">{card}</div>,
  };
  render(<IorpQuestionnaireCard policy={{ number: '77' } as never} tour={tour as never} />, { wrapper });
  screen.queryAllByRole('button').forEach((button) => fireEvent.click(button));
  expect(screens.map(({ name }) => name)).toEqual(expected);
  expect(screen.queryAllByText('Rispondi alle domande')).toHaveLength(funds.error ? 0 : 1);
  expect(screen.getByRole('dialog')).toBeTruthy();
});

test("the reminder isn't shown twice, even if the backend fails to count it", async () => {
  const sent = mockEndpoints({});
  const { actions, dispatch } = runWorkers(() => ({ auth: { token: 'T' }, mock: {} }), actionWatcher);
  dispatch(postIorpIncrementShowCounterLoadingAction('77'));
  expect(actions.at(-1)).toMatchObject({ payload: { insuranceNumber: '77', status: 'alreadySeen' } });
  await advanceTimers();
  expect(sent.map(getPayload)).toMatchObject([{ NumeroPolizza: '77', ResettaVisualizzazioni: false }]);
  expect(getUrl(sent[0])).toMatch(/IncrementaVisualizzazioniQuestionarioIorp$/);
});
