/*
 * Tests the page of a place: its contact buttons, the details that depend on its type, the loading
 * of doctors, selection and appointments. `show` draws the page with a mock store and navigator,
 * and the tests compare the buttons, the dispatched actions and the stack of screens. The place in
 * `shop` has no contact, so that each case adds just what it tests.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { AppointmentType } from '@/core/analytics/profile';
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { copyText } from '@/platform/input/clipboard';
import { open } from '@/platform/lifecycle/links';
import { logEvent } from '@/platform/thirdParty/analytics';
import { AgencyType, type ServiceMapItem } from '@/services/map/models/serviceMapItem';
import { geoLocatorInitialState } from '@/services/map/state';
import { ServiceDetail } from './ServiceDetail';

jest.mock('@/platform/thirdParty/analytics');
jest.mock('@/platform/input/clipboard');
jest.mock('@/platform/lifecycle/links');

const { agency, carShop, healthFacilities, liquidationCenter } = ServicesGeoLocator;

const shop: ServiceMapItem = {
  key: '1',
  id: '7',
  type: carShop,
  serviceName: 'Carrozzeria Riva',
  completeAddress: '',
  infos: [{ label: 'Partita Iva:', value: '012,34' }],
  serviceCode: '',
  image: 'ic_marker_carrozzeria_default',
  activeImage: 'ic_marker_carrozzeria_active',
};

/**
 * The store holds the doctors of facility `A` alone, one specialization being empty. The page is
 * pushed above `SearchServices`, so closing it leaves a screen behind.
 */
const show = (place: Partial<ServiceMapItem>, onSelect?: () => void) => {
  const found = [
    { specialization: 'Cardiologia', doctors: [] },
    { specialization: 'Ortopedia', doctors: ['Paola Neri', 'Ugo Conti'] },
  ];
  const { actions, wrapper } = mockStore({
    geolocator: {
      ...geoLocatorInitialState,
      healthFacilitySpecializationsDoctors: { facilityCode: 'A', specializations: found },
    },
  });
  const { screens, open: routes } = mockNavigator({ top: 'SearchServices' });
  routes.push({ name: 'ServiceDetail', key: 'detail' });
  const params = { service: { ...shop, ...place }, onSelect };
  const { unmount } = render(<ServiceDetail route={{ key: 'detail', params }} />, { wrapper });
  return { actions, screens, names: () => routes.map(({ name }) => name), unmount };
};

const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })));
const listButtons = () => screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'));

// Dots in the patterns stand for any character, such as the plus in `tel:+390255`, which is made
// from `02 55`.
test.each<[Partial<ServiceMapItem>, string, string, RegExp]>([
  [{ phone: '02 55' }, '02 55', 'chiama', /^tel:.390255$/],
  [
    { completeAddress: 'Via Po', location: { lat: 45, lng: 9 } },
    'Via Po',
    'indicazioni',
    /destination=45,9$/,
  ],
  [{ email: 'a@b.it' }, 'Contatta', 'contatta_agenzia', /^mailto:a@b.it$/],
  [{ pec: 'a@pec.it' }, 'PEC', 'pec', /^a@pec.it$/],
  [{ website: 'https://riva.it' }, 'Sito Web', 'sito_web', /^https:..riva.it$/],
])('the only button of a place with %j is "%s"', async (place, label, Azione, opened) => {
  // Leaves no links of earlier rows in `open`, which the `PEC` row needs: its address is copied,
  // and a leftover link would be found first.
  jest.mocked(open).mockReset().mockResolvedValue(undefined);
  show(place);
  expect(listButtons()).toEqual(['Chiudi', label]);
  await press(label);
  expect(logEvent).toHaveBeenLastCalledWith('contatta_servizi', {
    Tipo_servizio: 'carrozzerie_fiduciarie',
    Azione,
    ID_Servizio: '7',
  });
  const [[address]] = [open, copyText].flatMap((way) => jest.mocked(way).mock.calls);
  expect(address).toMatch(opened);
});

// The flag shows `QRT` for a car shop but not for a liquidation centre. Doctors appear for
// facility `A` only, and without `Cardiologia`, which has none.
test.each<[Partial<ServiceMapItem>, string[]]>([
  [{ isQRT: true }, ['QRT']],
  [{}, []],
  [{ type: liquidationCenter, isQRT: true }, []],
  [{ type: healthFacilities, serviceCode: 'A' }, ['Ortopedia', 'Paola Neri, Ugo Conti']],
  [{ type: healthFacilities, serviceCode: 'B' }, []],
])('the page of the place %j shows %j', (place, told) => {
  show(place);
  const texts = [/fiduciarie (QRT)/, /^(Cardiologia)$/, /^(Ortopedia)$/, /^(.*Neri.*)$/];
  // A text that isn't found gives an empty list, which `flatMap` drops, so `shown` holds just the
  // captured groups in the order of `texts`.
  const shown = texts.flatMap((text) => text.exec(screen.queryByText(text)?.textContent ?? '')?.[1] ?? []);
  expect(shown).toEqual(told);
});

test('the doctors are loaded when the facility opens, and reset when it closes', () => {
  const { actions, unmount } = show({ type: healthFacilities, serviceCode: 'B' });
  unmount();
  // `toMatchObject` also compares the length of an array, so no further action may be dispatched.
  expect(actions).toMatchObject([
    { type: 'GET_HEALTH_FACILITY_SPECIALIZATIONS_DOCTORS_LOADING', payload: 'B' },
    { type: 'RESET_GEOLOCATOR_KEY', payload: 'healthFacilitySpecializationsDoctors' },
  ]);
});

test('a place is selected once, after its page has closed', async () => {
  const left: string[][] = [];
  // Records the stack at the moment of the call, which proves that the page was gone by then.
  const { names } = show({}, () => left.push(names()));
  await press('Conferma');
  // The page is still drawn here, so the button can be pressed twice. The second press must not
  // select again.
  await press('Conferma');
  expect(left).toEqual([['SearchServices']]);
});

test('the appointment form replaces the page of an agency, offices have none', async () => {
  const found = { type: agency, serviceName: 'Milano 3', serviceCode: '147' };
  const { screens, names, unmount } = show({ ...found, agencyType: AgencyType.agency });
  await press('Appuntamento telefonico');
  // The first press wins: the form that opens is the one for a phone appointment.
  await press('Appuntamento in agenzia');
  expect(names()).toEqual(['SearchServices', 'AppointmentRequest']);
  expect(screens[0].params).toEqual({
    type: 'agency',
    appointmentType: AppointmentType.phone,
    externalAgencyName: 'Milano 3',
    externalAgencyCode: '147',
  });
  // Otherwise the buttons of both pages would be found below.
  unmount();

  show({ ...found, agencyType: AgencyType.commercialOffice });
  expect(listButtons()).toEqual(['Chiudi']);
});
