import { NavigationContainer } from '@react-navigation/native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import '@/app/dictionary';
import { rootReducer } from '@/app/store/rootReducer';
import { TabsStack } from '@/app/tabs/TabsStack';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { navigateTo, setNavigator } from '@/core/navigation/navigator';
import { LocalizationProvider } from '@/core/texts/LocalizationProvider';
import { getNotificationSuccess } from '@/home/notifications/actions';
import { NotificationListItem } from '@/home/notifications/models/notification';
import { getInsurancesSuccessAction } from '@/policies/model/actions';
import { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { isScrollView, textOf } from './layout';
import { onAndroid } from './platformTests';
import { render, wait } from './render';
import { fabricUIManager, findText, listViews, type NativeView, send } from './renderer';

const policy = {
  ...new InsuranceCardModel({ ChiavePolizza: 'A', NomeProdotto: 'Polizza auto' }),
  type: InsuranceTypes.auto,
  isActive: true,
};
const notification = new NotificationListItem({
  IdNotifica: '1',
  Titolo: 'Rata in scadenza',
  CodiceArgomentoNotifica: '14',
  DataNotifica: '2026-03-01',
});

const store = createStore(rootReducer);
store.dispatch(getInsurancesSuccessAction([policy]));
store.dispatch(getNotificationSuccess([notification]));

/** The view that handles the latest touch. */
let touched: NativeView | undefined;

beforeAll(async () => {
  Object.assign(fabricUIManager, {
    setIsJSResponder: (view: NativeView, isTouched: boolean) => {
      if (isTouched) touched = view;
    },
  });
  await render(
    <Provider store={store}>
      <LocalizationProvider>
        <NavigationContainer ref={setNavigator as never}>
          <TabsStack />
        </NavigationContainer>
      </LocalizationProvider>
    </Provider>,
  );
});

const open = async (tab: 'Home' | 'Notifications') => {
  navigateTo(tab);
  await wait();
};

const touch = async (view: NativeView) => {
  const finger = { identifier: 1, pageX: 0, pageY: 0, target: view.tag, timestamp: performance.now() };
  send(view, 'topTouchStart', { ...finger, touches: [finger], changedTouches: [finger] });
  await wait(50);
  send(view, 'topTouchEnd', { ...finger, touches: [], changedTouches: [finger] });
};

onAndroid.each([
  ['Home', 'Polizza auto'],
  ['Notifications', 'Rata in scadenza'],
] as const)('%s reacts to a tap after a swipe back has stopped its scrolling', async (tab, text) => {
  await open(tab);
  const list = listViews().findLast((view) => isScrollView(view) && textOf(view).includes(text))!;
  // Android never reports the end.
  if (list.props.sendMomentumEvents) send(list, 'topMomentumScrollBegin');
  await wait();

  await touch(findText(text, [list]));
  expect(isScrollView(touched!)).toBe(false);
});

test('the spinner of the notifications turns again when the customer returns to them', async () => {
  const isRefreshing = () => listViews().find(({ name }) => /Refresh/.test(name))!.props.refreshing;
  await open('Notifications');
  const states = [isRefreshing()];
  await open('Home');
  states.push(isRefreshing());
  await open('Notifications');
  expect([...states, isRefreshing()]).toEqual([true, false, true]);
});
