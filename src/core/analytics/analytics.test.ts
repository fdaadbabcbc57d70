import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { ServiceType } from '@/core/kinds/serviceType';
import { mockDevice } from '@/platform/testing';
import { logEvent, logScreenView, setUserProperties } from '@/platform/thirdParty/analytics';
import { Analytics } from './analytics';
import { MenuAnalytics } from './menuAnalytics';

jest.mock('@/platform/thirdParty/analytics');
const log = jest.mocked(logEvent);

beforeEach(() => {
  mockDevice({});
  jest.clearAllMocks();
});

const { generic, geolocator, insurance, notification, service, triggers } = Analytics;

test.each([
  [
    () => service.onPressService('Apri  Sinistro'),
    ['help', { servizio: 'apri__sinistro', azione: 'click_box' }],
  ],
  [() => insurance.setFilter('all'), ['filtro_preventivatore', { filtro: 'tutte_le_categorie' }]],
  [
    () => insurance.onPressGeneralInsurance('PER_L_AUTO'),
    ['interaction', { click_name: 'click_dettaglio_polizza/auto' }],
  ],
  [() => notification.onNotificationTap('14', 7), ['notifiche', { label: 'scadenze/7' }]],
  [() => generic.onPressLoyalty(), ['interaction', { click_name: 'widget/loyalty/0' }]],
  [
    () => geolocator.detailService(ServicesGeoLocator.carShop, 'add', '9'),
    ['contatta_servizi', { Tipo_servizio: 'carrozzerie_fiduciarie', ID_Servizio: '9' }],
  ],
  [() => triggers.onTriggerEventEnabled(ServiceType.towTruck), ['rovix_abilitato']],
  [() => triggers.onTriggerEventEnabled(ServiceType.homeAssistance), undefined],
  [
    () => MenuAnalytics.setMenuEvent('la_tua_agenzia', 'Torino Centro'),
    ['menu', { label: 'menu/la_tua_agenzia/torino_centro' }],
  ],
])('%s logs the right event', (act, event) => {
  act();
  expect(log.mock.calls).toEqual(event ? [event] : []);
});

test('a policy key is only logged encrypted', () => {
  const dispatch = jest.fn();
  insurance.insuranceEvent('POLIZZA-1', '100', 'rinnova', dispatch);
  expect(log).not.toHaveBeenCalled();

  const [{ apiParams, payload }] = dispatch.mock.lastCall;
  expect(apiParams.params).toEqual({ Data: 'POLIZZA-1' });
  payload('x7f');
  expect(log.mock.calls).toEqual([['polizza', { ID: 'x7f', Azione: 'rinnova', Premio: '100' }]]);
});

test('user properties contain no duplicates, and are only set completely', () => {
  const describe = Analytics.user.setUserInfoOnLogin;
  describe('x7f', '01-02-1980', 'BASE,TOP,BASE', 'femmina');
  expect(setUserProperties).toHaveBeenCalledWith({
    userStatus: 'logged',
    userID: 'x7f',
    environment: 'staging',
    dateOfBirth: '01_02-1980',
    userTarget: 'BASE,TOP',
    gender: 'femmina',
  });
  jest.clearAllMocks();
  expect(() => describe('x7f', '01-02-1980', undefined as never, '')).toThrow();
  expect(setUserProperties).not.toHaveBeenCalled();
});

const tabs = (index?: number) => ({
  name: 'Home',
  state: { index, routes: [{ name: 'Home' }, { name: 'Profile' }] },
});

test.each([
  ['home', { name: 'Main', state: { routes: [tabs()] } }],
  [
    'profilo/dettaglio_polizza',
    { name: 'Main', state: { routes: [tabs(1), { name: 'Insurance' }, { name: 'Booking' }] } },
  ],
  ['garanzia', { name: 'WarrantyDetail' }],
  ['', { name: 'Main' }],
])('the path to a screen is logged as "%s"', (screenName, route) => {
  Analytics.navigation.navigationChange({ index: 1, routes: [{ name: 'Login' }, route] });
  expect(logScreenView).toHaveBeenCalledWith(screenName);
});
