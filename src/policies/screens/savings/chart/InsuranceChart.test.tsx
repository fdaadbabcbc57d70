import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { setTestNavigator } from '@/core/navigation/testing';
import * as actions from '@/policies/model/actions';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { LusentaChartModel } from '@/policies/model/charts/lusentaChart';
import { runPolicyWorkers } from '@/policies/model/testing';
import { InsuranceChart } from './InsuranceChart';

jest.mock('@/ui/theme', () => ({ ...jest.requireActual('@/ui/theme'), screenWidth: 390 }));
jest.useFakeTimers();

const Stack = createStackNavigator();

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

/** Returns the legend's text for each line. */
const legend = () => screen.getAllByText(/ [€%]$/).map((value) => value.parentElement!.textContent);

const open = async (...lines: string[]) => {
  const store = runPolicyWorkers({});
  store.dispatch(actions.getInsuranceDetailSuccessAction({ key: 'A' } as InsuranceDetailModel));
  const chart = new LusentaChartModel({ Detail: lines.join(';') });
  store.dispatch(actions.getInsuranceDetailLusentaChartSuccessAction(chart));
  render(
    <Provider store={store as never}>
      <NavigationContainer ref={setTestNavigator}>
        <Stack.Navigator>
          <Stack.Screen component={InsuranceChart} name="InsuranceChart" />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await wait(0);
};

const press = async (name: string) => {
  fireEvent.click(screen.getAllByText(name).at(-1)!);
  await wait(1000);
};

const quotations = [
  "['01-Jan-2021',-1,-1]",
  "['01-Nov-2022',10,1]",
  "['01-Dec-2022',-1,-1]",
  "['01-May-2023',20,2]",
  "['01-Jun-2024',30.5,3]",
].join();

/** Only the last cell is rendered in tests. */
const scrollTo = async (offset: number) => {
  jest.spyOn(Element.prototype, 'scrollLeft', 'get').mockReturnValue(offset);
  fireEvent(screen.getAllByText('-')[0], new Event('scrollend', { bubbles: true }));
  await wait(0);
};

test('the cursor starts at the last point, follows the selected year, and selects the year that it is scrolled to', async () => {
  await open(`Fondo<br>Uno=[${quotations}]`);
  expect(legend()).toEqual(['Fondo Uno- €']);
  await wait(300);
  expect(legend()).toEqual(['Fondo Uno30,5 €']);

  await press('Mostra filtri');
  await press('Anno');
  await press('2022');
  expect(legend()).toEqual(['Fondo Uno10 €']);
  await press('Anno');
  await press('2021');
  expect(legend()).toEqual(['Fondo Uno10 €']);
  await press('Nascondi filtri');

  await scrollTo(3 * 49);
  expect(legend()).toEqual(['Fondo Uno20 €']);
  await press('Mostra filtri');
  expect(screen.getByRole('combobox', { name: 'Anno 2023' })).toBeTruthy();
});

test('filters change the chart only when applied, and the back button closes them first', async () => {
  await open(`A=[${quotations}]`, `B=[${quotations.replace('30.5,3', '40,-1')}]`);
  await wait(300);
  await press('Mostra filtri');
  await press('Modalità di visualizzazione');
  await press('Rendimento fondo(%)/Valore indice');
  await press('Scelta indice/fondo/garanzia');
  await press('B');
  fireEvent.keyDown(document, { key: 'Escape' });
  await wait(1000);
  expect(screen.queryByText('Applica filtri')).toBeNull();
  expect(legend()).toEqual(['A30,5 €', 'B40 €']);

  await press('Mostra filtri');
  await press('Applica filtri');
  expect(legend()).toEqual(['B-1 %']);
});
