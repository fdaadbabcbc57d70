import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { cloneElement, createRef, useEffect, useState } from 'react';
import { TextInput } from 'react-native';
import { tryGoBack, navigateBack, navigateTo } from '@/core/navigation/navigator';
import { navigatePagerView, returnToPage } from '@/core/navigation/pagerHolder';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes, setTestNavigator, swipeBack } from '@/core/navigation/testing';
import { onHardwareBack } from '@/platform/hardwareBack';
import { FlowExitModalTypes } from './FlowExitModal';
import { FlowLayout } from './FlowLayout';
import type { FlowPage } from './flowPages';
import { FlowPager, type FlowPagerHandle } from './FlowPager';
import { FlowPages, type FlowNavigation } from './FlowPages';
import { useFlowExit } from './useFlowExit';

const possiblePages: FlowPage<string>[] = ['first', 'second', 'third'].map((name, position) => ({
  name,
  position,
  progress: name === 'third' ? 0.9 : undefined,
}));

let flow: FlowNavigation<string>;
const drawn = jest.fn();

const Page = ({ name, turns }: { name: string; turns?: FlowNavigation<string> }) => {
  const [text, setText] = useState('');
  useEffect(() => {
    drawn(name);
    if (turns) flow = turns;
  });
  return <TextInput aria-label={name} onChangeText={setText} value={text} />;
};

const Flow = ({
  route,
}: {
  route: { key: string; params?: { from?: number; initialPosition?: number } };
}) => {
  const exit = useFlowExit(route.key);
  const { from = 0, initialPosition } = route.params ?? {};

  return (
    <FlowLayout exit={exit} title="Questionario" type={FlowExitModalTypes.questionnaire}>
      <FlowPages
        flow={{ initialPage: possiblePages[from], possiblePages }}
        onExitPress={exit.askToLeave}
        initialPosition={initialPosition}
      >
        {(turns) => possiblePages.map(({ name }) => <Page key={name} name={name} turns={turns} />)}
      </FlowPages>
    </FlowLayout>
  );
};

const Stack = createStackNavigator();
const Empty = () => null;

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

const { goTo, back, backTwiceAtOnce, jumpTo } = {
  goTo: (name: string) => () => flow.goToNextPage(name),
  back: () => flow.goToPrevPage(),
  backTwiceAtOnce: () => [flow, flow].forEach(({ goToPrevPage }) => goToPrevPage()),
  jumpTo: (position: number) => () => navigatePagerView(position),
};

const getShown = () => screen.getByRole('textbox').getAttribute('aria-label');
const getProgress = () => Number(screen.getByRole('progressbar').getAttribute('aria-valuenow'));

test.each([
  ['forward and back', [goTo('second'), goTo('third'), back, back], 'first', 33],
  ['over a page, and back', [goTo('third'), back], 'first', 33],
  ['over a page', [goTo('third')], 'third', 90],
  ['back by two quick presses', [goTo('second'), goTo('third'), backTwiceAtOnce], 'second', 67],
  ['back by a jump, and on the way back', [goTo('second'), goTo('third'), jumpTo(1), back], 'first', 33],
  ['to a page that is not there', [goTo('fourth')], 'first', 33],
])('the way %s', (_, moves, shown, progress) => {
  moves.forEach((move) => act(move));
  expect(getShown()).toBe(shown);
  expect(getProgress()).toBe(progress);
  expect(flow.isFirstPage).toBe(shown === 'first');
});

test('a flow may begin on a later page, and open on one that lies behind it', () => {
  act(() => navigateBack());
  act(() => navigateTo('QuestionnaireSummary' as never, { from: 1, initialPosition: 2 } as never));
  expect(getShown()).toBe('third');
  act(back);
  expect(getShown()).toBe('second');
  expect(flow.isFirstPage).toBe(true);
});

test('a summary leads back to a page, from which the way back goes on as before', () => {
  [goTo('second'), goTo('third'), () => navigateTo(Screens.error)].forEach((move) => act(move));
  act(() => returnToPage(Screens.questionnaireSummary, 1));
  expect(getOpenRoutes()).toEqual(['Main', 'QuestionnaireSummary']);
  expect(getShown()).toBe('second');
  act(back);
  expect(getShown()).toBe('first');
});

test('a summary jumps in the flow that came up last, also once the one before it has gone', () => {
  const report = jest.fn();
  render(<FlowPager onPageSelected={report}>{null}</FlowPager>);
  act(() => navigateBack());
  act(() => navigatePagerView(1));
  expect(report).toHaveBeenLastCalledWith(1);
});

test('a page keeps what was entered, and only the one on screen can be reached', () => {
  fireEvent.change(screen.getByRole('textbox', { name: 'first' }), { target: { value: 'Mario Rossi' } });
  act(goTo('second'));
  expect(screen.getByRole('textbox')).toBe(screen.getByLabelText('second'));
  act(back);
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('Mario Rossi');
});

test('what is typed on a page costs the others nothing, and none is drawn before it is reached', () => {
  const pages = ['first', 'second', 'third'].map((name) => <Page key={name} name={name} />);
  const pager = createRef<FlowPagerHandle>();
  const draw = () => (
    <FlowPager onPageSelected={() => {}} ref={pager}>
      {pages.map((page) => cloneElement(page))}
    </FlowPager>
  );
  drawn.mockClear();
  const { rerender } = render(draw());
  act(() => pager.current?.setPage(1));
  drawn.mockClear();
  rerender(draw());
  expect(drawn.mock.calls).toEqual([['second']]);
});

test.each([
  ['the back button', () => fireEvent.keyDown(document, { key: 'Escape' })],
  ['a swipe', () => act(swipeBack)],
])('%s leads a page back, and from the first one out of the flow', (_, goBack) => {
  act(goTo('second'));
  goBack();
  expect(getShown()).toBe('first');
  goBack();
  expect(getOpenRoutes()).toEqual(['Main']);
});

test('a flow that is left by its cross, or the way back of its first page, closes itself only', () => {
  act(back);
  const leave = screen.getByText('Conferma');
  act(() => navigateTo(Screens.error));
  fireEvent.click(leave);
  fireEvent.click(leave);
  expect(getOpenRoutes()).toEqual(['Main', 'Error']);
});
