import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';
import { rootReducer } from '@/app/store/rootReducer';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { getNotificationSuccess } from '@/home/notifications/actions';
import { getInsurancesButtonsSuccessAction, getInsurancesSuccessAction } from '@/policies/model/actions';
import { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { InsuranceCard } from '@/policies/screens/cards/InsuranceCard';
import { HomeScreen } from '../HomeScreen';

jest.mock('@/policies/screens/cards/InsuranceCard');

const card = { ...new InsuranceCardModel({ ChiavePolizza: 'K' }), isActive: true, type: InsuranceTypes.auto };

test('a policy rerenders for its button, but not for a notification', () => {
  const store = createStore(rootReducer);
  store.dispatch(getInsurancesSuccessAction([card]));
  render(
    <Provider store={store}>
      <HomeScreen />
    </Provider>,
  );

  const countDraws = (action: UnknownAction) => {
    jest.mocked(InsuranceCard).mockClear();
    act(() => void store.dispatch(action));
    return jest.mocked(InsuranceCard).mock.calls.length;
  };
  expect(countDraws(getInsurancesButtonsSuccessAction({ buttons: {}, insurances: [{ ...card }] }))).toBe(1);
  expect(countDraws(getNotificationSuccess([]))).toBe(0);
});
