import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { TextInput } from 'react-native';
import { navigateBack, navigateTo } from '@/core/navigation/navigator';
import { navigatePagerView } from '@/core/navigation/pagerHolder';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes, holdNavigator, swipeBack } from '@/core/navigation/testing';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { FlowExitModal } from './FlowExitModal';
import type { FlowPage } from './flowPages';
import { FlowPager } from './FlowPager';
import { useFlowExit } from './useFlowExit';
import { usePagerViewFlow } from './usePagerViewFlow';

const possiblePages: FlowPage<string>[] = ['first', 'second', 'third'].map((name, position) => ({
  name,
  position,
}));

let flow: ReturnType<typeof usePagerViewFlow<FlowPage<string>>>;

const Page = ({ name }: { name: string }) => {
  const [text, setText] = useState('');
  return <TextInput aria-label={name} onChangeText={setText} value={text} />;
};

const Flow = ({ route }: { route: { key: string } }) => {
  const { askToLeave, exitModal } = useFlowExit(route.key);
  const { pagerViewRef, setPages, ...pages } = usePagerViewFlow({
    initialPage: possiblePages[0],
    possiblePages,
    onExitPress: askToLeave,
  });
  useBackHandler(pages.goToPrevPage);
  useEffect(() => {
    flow = { pagerViewRef, setPages, ...pages };
  });

  return (
    <>
      <FlowPager onPageSelected={setPages} ref={pagerViewRef}>
        {possiblePages.map(({ name }) => (
          <Page key={name} name={name} />
        ))}
      </FlowPager>
      <FlowExitModal {...exitModal} />
    </>
  );
};

const Stack = createStackNavigator();
const Empty = () => null;

beforeEach(() => {
  render(
    <NavigationContainer ref={holdNavigator}>
      <Stack.Navigator>
        <Stack.Screen component={Empty} name="Main" />
        <Stack.Screen component={Flow} name="Questionnaire" />
        <Stack.Screen component={Empty} name="Error" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigateTo(Screens.questionnaire));
});

const { goTo, back, backTwiceAtOnce, jumpTo } = {
  goTo: (name: string) => () => flow.goToNextPage(name),
  back: () => flow.goToPrevPage(),
  backTwiceAtOnce: () => [flow, flow].forEach(({ goToPrevPage }) => goToPrevPage()),
  jumpTo: (position: number) => () => navigatePagerView(position),
};

test.each([
  ['forward and back', [goTo('second'), goTo('third'), back, back], ['first'], 1 / 3],
  ['over a page, and back', [goTo('third'), back], ['first'], 1 / 3],
  ['over a page', [goTo('third')], ['first', 'third'], 1],
  ['back by two quick presses', [goTo('second'), goTo('third'), backTwiceAtOnce], ['first', 'second'], 2 / 3],
  ['back by a jump', [goTo('second'), goTo('third'), jumpTo(0)], ['first'], 1 / 3],
  ['to a page that is not there', [goTo('fourth')], ['first'], 1 / 3],
])('the way %s', (_, moves, visited, progress) => {
  moves.forEach((move) => act(move));
  expect(flow.pagesInFlow.map(({ name }) => name)).toEqual(visited);
  expect(flow.progress).toBe(progress);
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

test.each([
  ['the back button', () => fireEvent.keyDown(document, { key: 'Escape' })],
  ['a swipe', () => act(swipeBack)],
])('%s leads a page back, then asks before the flow is left', (_, goBack) => {
  act(goTo('second'));
  goBack();
  expect(flow.pagesInFlow).toHaveLength(1);
  expect(screen.queryByText('Conferma')).toBeNull();
  goBack();
  fireEvent.click(screen.getByText('Conferma'));
  expect(getOpenRoutes()).toEqual(['Main']);
});

test('a flow that is left closes itself only, whatever has come over it', () => {
  act(back);
  const leave = screen.getByText('Conferma');
  act(() => navigateTo(Screens.error));
  fireEvent.click(leave);
  fireEvent.click(leave);
  expect(getOpenRoutes()).toEqual(['Main', 'Error']);
});
