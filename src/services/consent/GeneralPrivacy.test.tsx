/*
 * Checks that the consent dialog confirms only while its box is ticked, and that reopening it
 * clears the tick.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { GeneralPrivacy, GeneralPrivacyEnum } from './GeneralPrivacy';

test('each opening requires a new consent', () => {
  const confirm = jest.fn();
  const draw = (isVisible: boolean) => (
    <GeneralPrivacy
      isVisible={isVisible}
      onClose={() => {}}
      onConfirm={confirm}
      onPressPrivacy={() => {}}
      type={GeneralPrivacyEnum.medicine}
    />
  );
  const proceed = () => fireEvent.click(screen.getByText('Procedi'));
  const tick = () => fireEvent.click(screen.getByText(/^Autorizzo/));

  const { rerender } = render(draw(true));
  proceed();
  // Two ticks cancel out, so the button is disabled again.
  tick();
  tick();
  proceed();
  expect(confirm).not.toHaveBeenCalled();
  tick();
  proceed();
  expect(confirm).toHaveBeenCalledTimes(1);

  // The same instance is hidden and shown, not mounted anew, so the component has to clear the
  // tick itself.
  rerender(draw(false));
  rerender(draw(true));
  proceed();
  expect(confirm).toHaveBeenCalledTimes(1);
});
