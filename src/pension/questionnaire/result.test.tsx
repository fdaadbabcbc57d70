import { act, screen } from '@testing-library/react';
import type { MockResponses, MockResponse } from '@/core/backend/testing';
import { navigateAfterLoading } from '@/core/navigation/loadingModal';
import { getTopRoute, navigateBack, navigateTo } from '@/core/navigation/navigator';
import { closesUnsavedForm } from '@/core/navigation/unsavedForms';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes, swipeBack } from '@/core/navigation/testing';
import { mockDevice } from '@/platform/testing';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { renderPensionScreens, press } from '../testing';
import { QuestionnaireDetail } from './QuestionnaireDetail';
import { QuestionnaireSummary } from './QuestionnaireSummary';

jest.useFakeTimers();

const PRINT = 'Scarica il tuo questionario in pdf';
const printed: MockResponse = { data: { Success: true, PdfUrl: 'https://example.it/pdf' } };

const answer = async (codes: string[], reply: MockResponses[string] = printed, iorpProduct = '04R') => {
  const pension = renderPensionScreens(
    { Questionnaire: QuestionnaireDetail, QuestionnaireSummary, AssetReader: null },
    { SalvaQuestionarioIORP: reply },
  );
  const policy = { number: '77', iorpProduct } as InsuranceDetailModel;
  const funds = codes.map((code) => ({ code, title: `Linea ${code}`, percentage: '50' }));
  act(() => navigateTo(Screens.questionnaire, { policy, funds }));
  for (const text of ['Non so/non rispondo', '10 anni', 'Non sono disposto a tollerare oscillazioni']) {
    await press(text);
    await press('Continua');
  }
  expect(screen.getByText('6 punti')).toBeTruthy();
  return pension;
};

test.each([
  [['976'], /^Il tuo piano attuale Linea 976 corrisponde/],
  [['977'], /^Il tuo piano attuale Linea 977 non corrisponde/],
  [['816', '977'], /rientrano nei prodotti Life Cycle$/],
  [[], undefined],
])('a pension invested in %j is judged as %p', async (codes, verdict) => {
  await answer(codes);
  const banner = screen.queryAllByRole('button').find(({ textContent }) => /attual/.test(textContent));
  if (verdict) expect(banner?.textContent).toMatch(verdict);
  else expect(banner).toBeUndefined();
  expect(screen.queryAllByText(/^La scelta di un percorso Life Cycle/)).toHaveLength(
    codes.length > 1 ? 1 : 0,
  );
  expect(screen.getByText(/Linea chiusa alle nuove adesioni/)).toBeTruthy();
});

test.each([
  ['1', '06', '1'],
  ['1', '04R', '2'],
  ['3', '04R', '4'],
  ['3', '04T', '5'],
])('company %s prints the questionnaire of a pension %s as product %s', async (company, code, type) => {
  mockDevice({ company: company as '1' });
  const { requestsTo } = await answer([], printed, code);
  await press(PRINT);
  const [{ DatiQuestionario: data }] = requestsTo('SalvaQuestionarioIORP') as Record<string, object>[];
  expect(data).toMatchObject({
    NPLZA: '77',
    NOME_COGNOME_ADERENTE: 'Anna',
    FFIS_GIU: '1',
    TIPO_PRODOTTO: type,
  });
  expect(Object.keys(data).filter((key) => key.startsWith('DOM'))).toEqual([
    'DOMANDA_1_NON_RISPONDE',
    'DOM0NDA_2_10_ANNI',
    'DOMANDA_3_CONTENUTI',
  ]);
});

test('closing the PDF closes the questionnaire, which starts empty the next time', async () => {
  const { getState } = await answer([]);
  expect(closesUnsavedForm(Screens.home)).toBe(true);
  await press(PRINT);
  expect(getOpenRoutes().at(-1)).toBe('AssetReader');
  expect(closesUnsavedForm(Screens.home)).toBe(false);
  const { onBackPress } = getTopRoute()!.params as { onBackPress: () => void };
  act(onBackPress);
  expect(getOpenRoutes()).toEqual(['Home']);
  expect(getState().iorp.questionnaireForm).toEqual({ funds: [] });
});

test('a questionnaire that fails to be saved stays open with its answers', async () => {
  await answer([], { data: { Success: false, PdfUrl: 'https://example.it/pdf' } });
  await press(PRINT);
  await press('Ho capito');
  expect(getOpenRoutes()).toEqual(['Home', 'Questionnaire', 'QuestionnaireSummary']);
  act(() => swipeBack());
  expect(screen.getByLabelText(/^Non sono disposto a tollerare oscillazioni.*selezionato/s)).toBeTruthy();
});

test("if a link is followed while the questionnaire is being saved, the PDF doesn't open", async () => {
  await answer([], () => {
    navigateAfterLoading(() => navigateBack(2));
    return printed;
  });
  await press(PRINT);
  expect(getOpenRoutes()).toEqual(['Home']);
});
