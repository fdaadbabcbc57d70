import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Images } from '@/ui/images';
import { defaultHomeFlows, defaultInsuranceFlows } from '@/ui/tour/flows';
import { HeaderTitle } from './HeaderTitle';

type Props = ComponentProps<typeof HeaderTitle>;

test.each<[string, Props, string, string]>([
  ['a pencil', { edit: true }, 'Modifica', 'pagina di modifica'],
  ['a close cross', { edit: true, iconButton: Images.ic_close }, 'Chiudi', 'pagina precedente'],
  ['a chevron', { hasArrow: true }, 'Modifica', 'pagina di modifica'],
])('%s has a label and a hint', (_, props, name, hint) => {
  const press = jest.fn();
  render(<HeaderTitle {...props} onEditPress={press} text="Profilo" />);
  const button = screen.getByRole('button', { name });
  expect(button.getAttribute('aria-description')).toMatch(
    new RegExp(`^Questo bottone permette di .*${hint}$`),
  );
  fireEvent.click(button);
  expect(press).toHaveBeenCalledTimes(1);
});

test('a loading header has neither title nor buttons; an icon alone renders no button', () => {
  const { rerender } = render(<HeaderTitle edit feedbackButtonEnabled onLoad text="Profilo" />);
  expect(screen.queryAllByRole('heading')).toEqual([]);
  expect(screen.queryAllByRole('button')).toEqual([]);
  rerender(<HeaderTitle iconButton={Images.ic_close} text="Profilo" />);
  expect(screen.getByRole('heading', { name: 'Profilo' })).toBeTruthy();
  expect(screen.queryAllByRole('button')).toEqual([]);
});

test.each([
  ['home', 'its icon', defaultHomeFlows.flows[0]],
  ['policy', 'its button', defaultInsuranceFlows.flows[0]],
])('the %s tutorial highlights %s, and its tooltip continues the tour', (_, __, tooltipFlow) => {
  const advance = jest.fn();
  const wrapped = jest.fn((element) => element);
  const createTooltip = jest.fn((_options: { onTooltipContentButtonPress?: () => void }) => wrapped);
  const tour = { tooltipFlow, createTooltip, onPressTutorialStep: advance } as unknown as Props;

  const { rerender } = render(<HeaderTitle edit icon={Images.logo} {...tour} />);
  expect(createTooltip).not.toHaveBeenCalled();

  rerender(<HeaderTitle edit icon={Images.logo} isTutorial {...tour} />);
  expect(createTooltip).toHaveBeenCalledTimes(1);
  expect(wrapped).toHaveBeenCalledTimes(1);
  createTooltip.mock.calls[0][0].onTooltipContentButtonPress?.();
  expect(advance).toHaveBeenCalledWith();
});
