import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from '@/ui/text/Text';
import { Accordion } from './Accordion';

test('a press anywhere on the accordion toggles it, except on controls in its content', () => {
  const pressPlate = jest.fn();
  render(
    <Accordion title="2 veicoli assicurati">
      <Text>Targhe</Text>
      <Text onPress={pressPlate}>GA123BC</Text>
    </Accordion>,
  );
  expect(screen.queryByText('Targhe')).toBeNull();
  fireEvent.click(screen.getByRole('button', { expanded: false }));
  fireEvent.click(screen.getByText('GA123BC'));
  expect(pressPlate).toHaveBeenCalledTimes(1);
  fireEvent.click(screen.getByText('Targhe'));
  expect(screen.queryByText('Targhe')).toBeNull();
});
