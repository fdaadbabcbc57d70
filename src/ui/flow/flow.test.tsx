/*
 * Runs a three-page flow inside a real stack navigator and checks its history, progress, focus and
 * ways of closing. Before each test the flow is opened on top of `Main`. Its pages publish their
 * navigation object in `flow`, which the move helpers read at the moment they are called.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { cloneElement, createRef, useEffect, useState } from 'react';
import { TextInput } from 'react-native';
import { tryGoBack, navigateBack, navigateTo } from '@/core/navigation/navigator';
import { navigatePagerView, returnToPage } from '@/core/navigation/pagerHolder';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes, setTestNavigator, swipeBack } from '@/core/navigation/testing';
import { onHardwareBack } from '@/platform/input/hardwareBack';
import { FlowExitModalTypes } from './FlowExitModal';
import { FlowLayout } from './FlowLayout';
import type { FlowPage } from './flowPages';
import { FlowPager, type FlowPagerHandle } from './FlowPager';
import { FlowPages, type FlowNavigation } from './FlowPages';
import { useFlowExit } from './useFlowExit';

/**
 * Only the third page states its progress. The others derive it from their position: (0 + 1) / 3
 * gives 33 and (1 + 1) / 3 gives 67, against a fixed 90 for the third.
 */
const possiblePages: FlowPage<string>[] = ['first', 'second', 'third'].map((name, position) => ({
  name,
  position,
  progress: name === 'third' ? 0.9 : undefined,
}));

let flow: FlowNavigation<string>;
const rendered = jest.fn();

const Page = ({ name, navigation }: { name: string; navigation?: FlowNavigation<string> }) => {
  const [text, setText] = useState('');
  // Has no dependency list, so it runs after every render of a page: `rendered` then records
  // renders, not mounts, and `flow` is refreshed each time a page receives a new object.
  useEffect(() => {
    rendered(name);
    if (navigation) flow = navigation;
  });
  return <TextInput aria-label={name} onChangeText={setText} value={text} />;
};

const Flow = ({
  route,
}: {
  route: { key: string; params?: { from?: number; initialPosition?: number } };
}) => {
  // `from` sets the page on which "back" leaves the flow; `initialPosition` sets the page that is
  // shown at the start.
  const exit = useFlowExit(route.key);
  const { from = 0, initialPosition } = route.params ?? {};

  return (
    <FlowLayout exit={exit} title="Questionario" type={FlowExitModalTypes.questionnaire}>
      <FlowPages
        flow={{ initialPage: possiblePages[from], possiblePages }}
        onExitPress={exit.askToLeave}
        initialPosition={initialPosition}
      >
        {(navigation) =>
          possiblePages.map(({ name }) => <Page key={name} name={name} navigation={navigation} />)
        }
      </FlowPages>
    </FlowLayout>
  );
};

const Stack = createStackNavigator();
const Empty = () => null;

// Registered once as the module loads, not before each test, so handlers don't pile up.
onHardwareBack(tryGoBack);

beforeEach(() => {
  render(
    <NavigationContainer ref={setTestNavigator}>
      <Stack.Navigator>
        <Stack.Screen component={Empty} name="Main" />
        <Stack.Screen component={Flow} name="QuestionnaireSummary" />
        <Stack.Screen component={Empty} name="Error" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigateTo(Screens.questionnaireSummary));
});

/**
 * `goTo` and `jumpTo` build a move, while `back` and `backTwiceAtOnce` are moves themselves. The
 * table below is built before anything renders, so no helper may read `flow` until it runs.
 */
const { goTo, back, backTwiceAtOnce, jumpTo } = {
  goTo: (name: string) => () => flow.goToNextPage(name),
  back: () => flow.goToPrevPage(),
  // Both calls use the navigation object of the same render and see the same history, so both ask
  // for the same previous page. From the third page this ends on the second, not the first.
  backTwiceAtOnce: () => [flow, flow].forEach(({ goToPrevPage }) => goToPrevPage()),
  jumpTo: (position: number) => () => navigatePagerView(position),
};

/**
 * `getByRole` throws unless exactly one textbox is accessible, so this also checks that the other
 * pages are hidden.
 */
const getShown = () => screen.getByRole('textbox').getAttribute('aria-label');
const getProgress = () => Number(screen.getByRole('progressbar').getAttribute('aria-valuenow'));

// "Back" follows the visited pages, not the positions: after first and third it returns to first.
// A jump to position 1 cuts the history first, second, third down to first, second, so the next
// "back" gives first. An unknown name changes nothing.
test.each([
  ['forward and back', [goTo('second'), goTo('third'), back, back], 'first', 33],
  ['over a page, and back', [goTo('third'), back], 'first', 33],
  ['over a page', [goTo('third')], 'third', 90],
  ['back by two quick presses', [goTo('second'), goTo('third'), backTwiceAtOnce], 'second', 67],
  ['back by a jump, and on the way back', [goTo('second'), goTo('third'), jumpTo(1), back], 'first', 33],
  ['to a page that is not there', [goTo('fourth')], 'first', 33],
])('navigation %s', (_, moves, shown, progress) => {
  // Each move has its own `act`, so that effects update `flow` before the next move reads it.
  moves.forEach((move) => act(move));
  expect(getShown()).toBe(shown);
  expect(getProgress()).toBe(progress);
  expect(flow.isFirstPage).toBe(shown === 'first');
});

test('a flow can start at a later page and open at one after it', () => {
  // Closes the flow opened before the test, so that the next one mounts with its own parameters.
  act(() => navigateBack());
  act(() => navigateTo('QuestionnaireSummary' as never, { from: 1, initialPosition: 2 } as never));
  expect(getShown()).toBe('third');
  act(back);
  expect(getShown()).toBe('second');
  expect(flow.isFirstPage).toBe(true);
});

test('a summary returns to a page, whose "back" still opens the previous page', () => {
  [goTo('second'), goTo('third'), () => navigateTo(Screens.error)].forEach((move) => act(move));
  // Closes the error screen as well as turning the page, which the list of open routes confirms.
  act(() => returnToPage(Screens.questionnaireSummary, 1));
  expect(getOpenRoutes()).toEqual(['Main', 'QuestionnaireSummary']);
  expect(getShown()).toBe('second');
  act(back);
  expect(getShown()).toBe('first');
});

test('a summary opens a page of the latest flow, also after an earlier flow was closed', () => {
  const report = jest.fn();
  // This pager mounts while the flow's own pager is still there. Closing the older one afterwards
  // must not drop the newer one as the target of `navigatePagerView`.
  render(<FlowPager onPageSelected={report}>{null}</FlowPager>);
  act(() => navigateBack());
  act(() => navigatePagerView(1));
  expect(report).toHaveBeenLastCalledWith(1);
});

test("a hidden page keeps its input and can't be reached", () => {
  // The text lives in the local state of the page, so it survives only if the page stays mounted
  // while hidden.
  fireEvent.change(screen.getByRole('textbox', { name: 'first' }), { target: { value: 'Mario Rossi' } });
  act(goTo('second'));
  expect(screen.getByRole('textbox')).toBe(screen.getByLabelText('second'));
  act(back);
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('Mario Rossi');
});

test('the keyboard closes as the page turns, forward and back', () => {
  [goTo('second'), back].forEach((turn) => {
    // Taken before the turn, because afterwards the same query would find the field of the other
    // page.
    const field = screen.getByRole('textbox');
    act(() => field.focus());
    act(turn);
    expect(document.activeElement).not.toBe(field);
  });
});

test("pages render on the first visit only, and hidden pages don't re-render", () => {
  const pages = ['first', 'second', 'third'].map((name) => <Page key={name} name={name} />);
  const pager = createRef<FlowPagerHandle>();
  // Cloning creates new elements on each call, so React can't skip a page because its element is
  // unchanged; the pager itself has to hold back the hidden ones.
  const renderPager = () => (
    <FlowPager onPageSelected={() => {}} ref={pager}>
      {pages.map((page) => cloneElement(page))}
    </FlowPager>
  );
  rendered.mockClear();
  const { rerender } = render(renderPager());
  act(() => pager.current?.setPage(1));
  // Forgets the renders of the first visits. The next render must then record the second page
  // alone: the first is hidden and the third was never visited.
  rendered.mockClear();
  rerender(renderPager());
  expect(rendered.mock.calls).toEqual([['second']]);
});

// The second call closes the route at once, unlike the flow's own "back", which asks for
// confirmation on the first page.
test.each([
  ['the back button', () => fireEvent.keyDown(document, { key: 'Escape' })],
  ['a swipe', () => act(swipeBack)],
])('%s opens the previous page, and closes the flow on the first one', (_, goBack) => {
  act(goTo('second'));
  goBack();
  expect(getShown()).toBe('first');
  goBack();
  expect(getOpenRoutes()).toEqual(['Main']);
});

// The confirm button is kept and pressed again once the error screen is on top. The flow closes by
// its own route key, so the second press can't close that screen.
test('leaving a flow closes only that flow, not a screen that opens between two presses', () => {
  act(back);
  const leave = screen.getByText('Conferma');
  fireEvent.click(leave);
  act(() => navigateTo(Screens.error));
  fireEvent.click(leave);
  expect(getOpenRoutes()).toEqual(['Main', 'Error']);
});
