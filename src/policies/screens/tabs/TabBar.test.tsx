import { act, fireEvent, render, screen } from '@testing-library/react';
import { TabBar } from './TabBar';
import { useActiveTab } from './useActiveTab';

const tab = (title: string, insurances?: number) => ({ key: title, title, insurances });
const tabs = [tab('Casa', 1), tab('Famiglia', 2), tab('Per la previdenza', 0)];

const getSelected = () =>
  screen.getAllByRole('button').find((button) => button.getAttribute('aria-selected') === 'true')
    ?.textContent;

const watchStrip = () => {
  const moves: string[] = [];
  const strip = screen.getAllByRole('button')[0].parentElement!.parentElement!.parentElement!;
  Object.defineProperty(strip, 'scrollWidth', { value: 500 });
  strip.scroll = ((to: ScrollToOptions) => moves.push(`${to.left}`)) as never;
  return moves;
};

const Tabs = ({ of }: { of: string[] }) => {
  const present = of.map((title) => tab(title));
  const [shown, choose] = useActiveTab(present);
  return <TabBar activeKey={shown?.key} onTabPress={choose} tabs={present} />;
};

test('the active tab stays active while others change; if it disappears, the tab bar scrolls to the first one', () => {
  const { rerender } = render(<Tabs of={['Casa', 'Famiglia', 'Altro']} />);
  expect(getSelected()).toBe('Casa');

  fireEvent.click(screen.getByRole('button', { name: 'Famiglia' }));
  rerender(<Tabs of={['Famiglia', 'Altro']} />);
  expect(getSelected()).toBe('Famiglia');

  const moves = watchStrip();
  rerender(<Tabs of={['Casa', 'Altro']} />);
  expect(getSelected()).toBe('Casa');
  expect(moves).toEqual(['0']);
});

test('tabs show the number of their policies, also to screen readers', () => {
  render(<TabBar onTabPress={jest.fn()} tabs={tabs} />);
  const buttons = screen.getAllByRole('button');
  expect(buttons.map(({ textContent }) => textContent)).toEqual([
    'Casa1 polizza',
    'Famiglia2 polizze',
    'Per la previdenza0 polizze',
  ]);
  expect(buttons.map((button) => button.getAttribute('aria-label'))).toEqual([
    'Casa 1 polizza',
    'Famiglia 2 polizze',
    'Per la previdenza',
  ]);
});

describe('the strip shows that it scrolls', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const createTabBar = (shouldStartScrollGuide: boolean) => (
    <TabBar onTabPress={jest.fn()} shouldStartScrollGuide={shouldStartScrollGuide} tabs={tabs} />
  );

  test('once, to its end and back', () => {
    const { rerender } = render(createTabBar(false));
    const moves = watchStrip();
    rerender(createTabBar(true));
    act(() => jest.advanceTimersByTime(1299));
    expect(moves).toEqual(['500']);
    act(() => jest.advanceTimersByTime(1));
    expect(moves).toEqual(['500', '0']);

    rerender(createTabBar(false));
    rerender(createTabBar(true));
    act(() => jest.advanceTimersByTime(5000));
    expect(moves).toHaveLength(2);
  });

  test('not after the customer has pressed a tab', () => {
    render(createTabBar(true));
    const moves = watchStrip();
    fireEvent.click(screen.getByRole('button', { name: /^Famiglia/ }));
    act(() => jest.advanceTimersByTime(5000));
    expect(moves).toEqual([]);
  });
});
