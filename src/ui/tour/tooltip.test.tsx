import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, within } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { logEvent } from '@/platform/thirdParty/analytics';
import { isTouchable } from '@/ui/press/testing';
import { Touchable } from '@/ui/press/Touchable';
import { TouchGuard } from '@/ui/press/TouchGuard';
import { Text } from '@/ui/text/Text';
import {
  tooltipsUpdateFlowConditionalAction,
  tooltipsUpdateFlowStatusAction,
  tooltipsUpdateIorpAlertsAction,
} from './actions';
import { TourScrollView } from './TourScrollView';
import { getTooltipPosition } from './getTooltipPosition';
import { createTourStore } from './testing';
import { TourTooltip } from './TourTooltip';
import { useTour } from './useTour';

jest.mock('@/platform/thirdParty/analytics');

const done: string[] = [];
let store: ReturnType<typeof createTourStore>;

beforeEach(() => {
  jest.useFakeTimers();
  done.length = 0;
  store = createTourStore();
  jest.mocked(logEvent).mockImplementation((name) => void done.push(name));
});
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

/** Home screen without its loyalty card. */
const Home = () => {
  const { tooltipFlow, createTooltip, isTutorial, onPressTutorialStep } = useTour('home', {
    steps: ['homeTutorialHeaderStep', 'homeTutorialLoyaltyStep'],
  });
  const tab = (
    <Touchable onPress={() => done.push('pressed the tab itself')}>
      <Text>Menu</Text>
    </Touchable>
  );
  const isAnchor = isTutorial && tooltipFlow?.currentStep !== 'homeTutorialLoyaltyStep';
  return isAnchor
    ? createTooltip({
        tooltipFlow: tooltipFlow!,
        isVisible: true,
        onTooltipContentButtonPress: () => {
          done.push('advance');
          onPressTutorialStep();
        },
        onChildrenPress: tooltipFlow!.mandatory ? undefined : () => done.push('open the menu'),
        onTooltipClosePress: () => done.push('closed'),
      })(tab)
    : tab;
};

const show = async (Screen: ComponentType = Home) => {
  render(
    <Provider store={store}>
      <Screen />
    </Provider>,
  );
  await wait(300);
};

const startTutorial = (conditionalMet: boolean) =>
  store.dispatch(
    tooltipsUpdateFlowConditionalAction({ group: 'home', type: 'homeTutorial', conditionalMet }),
  );
const startClaims = () =>
  store.dispatch(
    tooltipsUpdateFlowStatusAction({ group: 'home', type: 'homeAccidentOpenLearn', status: 'enabled' }),
  );
const title = () => screen.queryByText(/Benvenuto|Storico|Serve assistenza/)?.textContent;
const pressBeside = () => {
  fireEvent.click(screen.getByRole('dialog').querySelector('[data-testid="beside"]')!);
  fireEvent.keyDown(document, { key: 'Escape' });
};

test('a tutorial continues only by its button, one step per press', async () => {
  startTutorial(false);
  await show();
  pressBeside();
  expect(title()).toBe('Benvenuto nell’app di Corvena');
  expect(screen.getByText('1/3')).toBeTruthy();

  const button = screen.getByRole('button', { name: 'Prosegui tutorial' });
  fireEvent.click(button);
  fireEvent.click(button);
  expect(done).toEqual(['tooltips_continua', 'advance']);
  await wait(1000);
  expect(title()).toBe('Storico delle tue polizze');
});

test("a step whose element isn't rendered is skipped", async () => {
  startTutorial(true);
  await show();
  fireEvent.click(screen.getByRole('button', { name: 'Prosegui tutorial' }));
  await wait(3000);
  expect(title()).toBe('Storico delle tue polizze');
});

test('the element highlighted by a learn step can be pressed', async () => {
  startClaims();
  await show();
  expect(screen.queryByText(/^\d\/\d$/)).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: /^Serve assistenza.*sinistro\? Clicca/ }));
  expect(done).toEqual(['advance', 'open the menu']);
});

test('a press outside the tooltip of a learn step ends its flow', async () => {
  startClaims();
  await show();
  pressBeside();
  expect(done).toEqual(['closed']);
  expect(title()).toBeUndefined();
});

const reminder = ['insuranceIORPQuestionnaireAlertStep'] as const;

test('a tap on the highlighted questionnaire closes its reminder', async () => {
  store = createTourStore({ type: InsuranceTypes.saves, number: '42', iorpProduct: 'PIP' });
  store.dispatch(tooltipsUpdateIorpAlertsAction({ insuranceNumber: '42', status: 'toShow' }));
  await show(() => (
    <TourTooltip steps={reminder} tour={useTour('insurance', { steps: reminder })}>
      <Text>Rispondi alle domande</Text>
    </TourTooltip>
  ));
  const overlay = within(screen.getByRole('dialog'));
  let tapped: Element | null = overlay.getByText('Rispondi alle domande');
  while (tapped && getComputedStyle(tapped).pointerEvents === 'none') tapped = tapped.parentElement;
  expect(tapped?.contains(overlay.getByTestId('beside'))).toBe(true);
});

test('touches are blocked after a tooltip opens, and on the page after it closes', async () => {
  startClaims();
  await show(() => (
    <TouchGuard>
      <Home />
    </TouchGuard>
  ));
  expect(isTouchable(screen.getByText(/Serve assistenza/))).toBe(false);
  await wait(400);
  expect(isTouchable(screen.getByText(/Serve assistenza/))).toBe(true);

  pressBeside();
  expect(isTouchable(screen.getByText('Menu'))).toBe(false);
  await wait(400);
  expect(isTouchable(screen.getByText('Menu'))).toBe(true);
});

test('the page scrolls to the element that the tour highlights', async () => {
  const pageTop = () => -screen.getByTestId('page').scrollTop;
  const rects = jest.spyOn(Element.prototype, 'getBoundingClientRect');
  rects.mockImplementation(function (this: Element) {
    const top = pageTop() + (this.textContent ? 1000 : 0);
    return { left: 0, top, width: 320, height: 40 } as DOMRect;
  });
  startTutorial(false);
  await show(() => (
    <TourScrollView testID="page">
      <Home />
    </TourScrollView>
  ));
  await wait(300);
  expect(title()).toMatch('Benvenuto');
  expect(pageTop() + 1000).toBeLessThan(globalThis.innerHeight - 100);
  rects.mockRestore();
});

test('a tooltip hides while another screen is open on top', async () => {
  const Stack = createStackNavigator();
  const Nothing = () => null;
  const container = createNavigationContainerRef();
  startTutorial(false);
  await show(() => (
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Policy" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>
  ));
  expect(title()).toMatch('Benvenuto');
  act(() => container.dispatch(StackActions.push('Policy')));
  await wait(5000);
  expect(title()).toBeUndefined();
  act(() => container.goBack());
  await wait(1000);
  expect(title()).toMatch('Benvenuto');
});

const window = { width: 320, height: 568 };
const tooltip = { width: 288, height: 150 };
const placing = {
  window,
  tooltip,
  displayInsets: { top: 0, right: 16, bottom: 0, left: 16 },
  arrowSize: { width: 12, height: 10 },
};

test.each([
  ['above a tab', 'top', { x: 256, y: 508, width: 64, height: 60 }, { side: 'top', left: 16, top: 348 }],
  ['below a logo', 'bottom', { x: 16, y: 40, width: 44, height: 44 }, { side: 'bottom', left: 16, top: 94 }],
  [
    'below an element without room above it',
    'top',
    { x: 0, y: 90, width: 320, height: 40 },
    { side: 'bottom', top: 140 },
  ],
  [
    'inside the window if neither side has room',
    'top',
    { x: 0, y: 100, width: 320, height: 400 },
    { top: 0 },
  ],
] as const)('the tooltip is placed %s', (_, placement, anchor, expected) => {
  expect(getTooltipPosition({ ...placing, placement, anchor })).toMatchObject(expected);
});
