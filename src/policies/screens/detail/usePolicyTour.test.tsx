import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { tooltipsUpdateFlowStatusAction } from '@/ui/tour/actions';
import type { TooltipWalkthroughFlows } from '@/ui/tour/flows';
import { getTooltipWalkthroughFlowByGroup } from '@/ui/tour/selectors';
import { createTourStore } from '@/ui/tour/testing';
import { FooterButton } from './FooterButton';
import { usePolicyTour } from './usePolicyTour';

jest.mock('@/platform/thirdParty/analytics');
jest.useFakeTimers();

const manage = jest.fn();

const Page = ({ isActive }: { isActive: boolean }) => (
  <FooterButton onPress={manage} title="Manage" tour={usePolicyTour(isActive, false)} />
);

/** Opens a car policy while this flow of the tour is pending. */
const open = async (type: TooltipWalkthroughFlows, isActive = true) => {
  const store = createTourStore({ type: InsuranceTypes.auto, hasTowTruck: true });
  store.dispatch(tooltipsUpdateFlowStatusAction({ group: 'insurance', type, status: 'enabled' }));
  render(
    <Provider store={store}>
      <Page isActive={isActive} />
    </Provider>,
  );
  return {
    stepAfter: async (time: number) => {
      await act(() => jest.advanceTimersByTimeAsync(time));
      return getTooltipWalkthroughFlowByGroup(store.getState(), 'insurance')?.currentStep;
    },
  };
};

test('the tutorial begins with the premium, and waits for a policy in force', async () => {
  const { stepAfter } = await open('insuranceTutorial');
  expect(await stepAfter(1600)).toBe('insuranceTutorialCardStep');

  const archived = await open('insuranceTutorial', false);
  expect(await archived.stepAfter(9000)).toBe('insuranceTutorialHeaderStep');
});

test('pressing the button that the tour points at also continues the tour', async () => {
  const { stepAfter } = await open('insuranceCarLearn');
  await stepAfter(300);
  fireEvent.click(screen.getAllByRole('button', { name: /Richiedi|carroattrezzi/ })[0]);
  expect(manage).toHaveBeenCalledTimes(1);
  expect(await stepAfter(600)).toBe('insuranceCarLearnButtonStep');
});
