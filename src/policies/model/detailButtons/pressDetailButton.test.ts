import { AgencyModel } from '@/access/models/agency';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { mockNavigator } from '@/core/navigation/testing';
import * as platform from '@/platform/lifecycle/links';
import { mockDevice } from '@/platform/testing';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { BlackBoxType } from '../vocabulary/blackBoxType';
import { CardType } from '../vocabulary/cardType';
import { pressDetailButton } from './pressDetailButton';

jest.mock('@/platform/lifecycle/links');
const open = jest.mocked(platform.open);

beforeEach(() => {
  mockDevice({});
  open.mockReset().mockResolvedValue(undefined);
});

const policy = { key: 'K/+', number: '1/2', type: InsuranceTypes.auto };
const agency = { agencyCode: '7', phone: '06 1' } as AgencyModel;
const car = { labelWebType: 'PER_L_AUTO' };
const savings = { labelWebType: 'PER_IL_RISPARMIO' };
const pension = { labelWebType: 'PER_LA_PREVIDENZA_COMPLEMENTARE', iorpProduct: '06' };

const press = (type: CardType, insurance: Partial<InsuranceDetailModel>, isEmployeeAgency = false) => {
  const { screens } = mockNavigator();
  pressDetailButton({
    type,
    insurance: { ...policy, ...insurance } as InsuranceDetailModel,
    agency,
    isEmployeeAgency,
  });
  return screens;
};

const ofAgency = { insuranceNumber: '1/2', insuranceAgencyCode: '7' };

test.each<[string, CardType, Partial<InsuranceDetailModel>, string, object?]>([
  ['a renewal', CardType.renew, car, 'AskRenewRequest', { insuranceKey: 'K/+', disabled: false }],
  [
    'a claim',
    CardType.openAccident,
    car,
    'OpenAccidentDetail',
    { type: InsuranceTypes.auto, insuranceNumber: '1/2', insuranceId: 'K/+' },
  ],
  ['a payment', CardType.additionalPayment, savings, 'Requests', { ...ofAgency, type: 'addition_payment' }],
  [
    'a suspension',
    CardType.sospension,
    car,
    'Requests',
    { ...ofAgency, type: 'request_reactivation_warranty' },
  ],
  ['a payment into a cash account', CardType.additionalPayment, { insuranceCash: true }, 'AdditionalPayment'],
  ['a request about a cash account', CardType.otherRequest, { insuranceCash: true }, 'Requests', ofAgency],
  ['requests about a pension', CardType.consultRequests, pension, 'IorpTicketsArchive', { type: 'iorp' }],
  [
    'requests about savings',
    CardType.consultRequests,
    savings,
    'IorpTicketsArchive',
    { type: 'employeeRequests' },
  ],
  ['a booking', CardType.booking, { key: 'A' }, 'Booking', { insuranceId: 'A' }],
])('the button for %s opens its screen', (_, type, insurance, name, params = {}) => {
  expect(press(type, insurance)).toEqual([{ name, params: expect.objectContaining(params) }]);
});

test("a complaint about a pension isn't sent to an agency", () => {
  expect(press(CardType.complaint, pension)).toEqual([
    {
      name: 'Requests',
      params: { insuranceNumber: '1/2', iorpProduct: '06', type: 'complaint', title: 'Reclamo' },
    },
  ]);
});

test.each<[string, CardType, Partial<InsuranceDetailModel>, string]>([
  ['savings', CardType.redemption, savings, 'RedemptionEmployee'],
  ['cars', CardType.sospension, car, 'SuspensionOrReactivation'],
  ['mopeds', CardType.sospension, { ...car, vehicleTypeCode: '05' }, 'Requests'],
  ['cash accounts', CardType.redemption, { ...savings, insuranceCash: true }, 'Redemption'],
  ['homes', CardType.sospension, { labelWebType: 'PER_LA_CASA' }, 'Requests'],
])('employees open the right form for their %s', (_, type, insurance, name) => {
  expect(press(type, insurance, true)).toMatchObject([{ name }]);
});

test.each<[string, CardType, Partial<InsuranceDetailModel>, string | undefined]>([
  ['the agency', CardType.contactAgency, car, 'tel:+39061'],
  ['the Octo black box', CardType.blackBox, { blackBox: BlackBoxType.octo }, 'octo.corvena'],
  ['the Viasat black box', CardType.blackBox, { blackBox: BlackBoxType.viasat }, 'viasat.corvena'],
  ['no black box', CardType.blackBox, {}, undefined],
  ['the pension portal', CardType.previnetArea, pension, 'https://previnet.example/'],
])('the button for %s opens its address outside the app', async (_, type, insurance, address) => {
  expect(press(type, insurance)).toEqual([]);
  await Promise.resolve();
  expect(open.mock.calls).toEqual(address ? [[expect.stringContaining(address)]] : []);
});

test("an iPhone opens the store page of the other company's box", async () => {
  mockDevice({ os: 'ios', company: '3' });
  press(CardType.blackBox, { blackBox: BlackBoxType.octo });
  await Promise.resolve();
  expect(open).toHaveBeenCalledWith(expect.stringMatching(/^https:\/\/apps\.apple\.com.*octo-lusenta/));
});
