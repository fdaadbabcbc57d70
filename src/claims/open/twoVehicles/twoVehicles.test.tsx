import { fireEvent, screen } from '@testing-library/react';
import { AccidentType } from '@/core/kinds/accidentType';
import { CounterpartDriverCodeIndicators, DriverCodeIndicators, SignatureIndicator } from '../models/choices';
import { renderClaimPage } from '../testing';
import { MeAndCounterpartAccidentDataInputPage } from './MeAndCounterpartAccidentDataInputPage';
import { MeAndCounterpartLastDataInputPage } from './MeAndCounterpartLastDataInputPage';

const goOn = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Continua' });
const turin = { address: 'Via Roma, 10', city: 'Torino', provinceCode: 'TO', nationCode: 'IT' } as const;

test('the plate of the other vehicle is written in capitals, and enables the next button once it is complete', () => {
  const { getDraft, goToNextPage } = renderClaimPage(MeAndCounterpartAccidentDataInputPage, {
    accidentData: { date: '01/02/2026', place: turin },
    driverData: { code: DriverCodeIndicators.contractor },
    counterpartData: { code: CounterpartDriverCodeIndicators.unknown },
  });
  const type = (plate: string) =>
    fireEvent.change(screen.getByRole('textbox', { name: 'Targa controparte' }), {
      target: { value: plate },
    });
  type('fb456c');
  expect(goOn().disabled).toBe(true);
  type('fb456cd');
  expect(getDraft().counterpartData?.vehiclePlate).toBe('FB456CD');
  fireEvent.click(goOn());
  expect(goToNextPage).toHaveBeenCalledWith(9);
});

test('after returning from the page for accidents abroad, the customer can open it again', () => {
  const { goToNextPage } = renderClaimPage(MeAndCounterpartAccidentDataInputPage, {
    accidentData: { place: { nationCode: 'ES' } },
  });
  fireEvent.click(goOn());
  expect(goToNextPage).toHaveBeenCalledWith(15);
});

const customer = { agencyCode: '101' };
const corvenaEmployee = { agencyCode: '259' };
const lusentaEmployee = { agencyCode: '905' };
const { s: onlyMine, c: both } = SignatureIndicator;

const file = { name: 'cai.jpg', size: 1, mimeType: 'image/jpeg', field: 'files', isRemoving: false };
const attachments = {
  none: [],
  uploaded: [{ ...file, id: '77', loaded: false }],
  uploading: [{ ...file, id: '0', loaded: true }],
  failed: [{ ...file, id: '1', loaded: false }],
};

test.each([
  ['a customer without a file', true, customer, both, 'none'],
  ["Lusenta's employee without a file", true, lusentaEmployee, both, 'none'],
  ["Corvena's employee whose report has one signature", true, corvenaEmployee, onlyMine, 'uploading'],
  ["Corvena's employee without the report that both signed", false, corvenaEmployee, both, 'none'],
  ["Corvena's employee while that report is uploading", false, corvenaEmployee, both, 'uploading'],
  ["Corvena's employee if its upload failed", false, corvenaEmployee, both, 'failed'],
  ["Corvena's employee once it is uploaded", true, corvenaEmployee, both, 'uploaded'],
  ["a customer who hasn't said who signed the report", false, customer, undefined, 'none'],
] as const)('%s can complete the last page for two vehicles: %s', (_, isReady, user, signature, files) => {
  const { getDraft, goToNextPage } = renderClaimPage(
    MeAndCounterpartLastDataInputPage,
    {
      accidentType: AccidentType.meAndCounterpart,
      agreementData: { signature },
      accidentData: { phoneNumber: '3335550177' },
    },
    { auth: { user: user as never }, files: attachments[files] },
  );
  expect(goOn().disabled).toBe(!isReady);
  fireEvent.click(goOn());
  expect(getDraft().accidentData?.authorityCode).toBe(isReady ? '10' : undefined);
  expect(goToNextPage).toHaveBeenCalledTimes(Number(isReady));
});
