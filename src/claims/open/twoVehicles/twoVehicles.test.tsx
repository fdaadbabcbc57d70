import { fireEvent, screen } from '@testing-library/react';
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

const corvenaEmployee = { agencyCode: '259' };
const lusentaEmployee = { agencyCode: '905' };
const { s: onlyMine, c: both } = SignatureIndicator;

test.each([
  ['is complete for a customer', { agencyCode: '101' }, both, 0, true],
  [
    "is complete for Corvena's employee if only one driver has signed the report",
    corvenaEmployee,
    onlyMine,
    0,
    true,
  ],
  [
    "is incomplete for Corvena's employee until the report that both signed is attached",
    corvenaEmployee,
    both,
    0,
    false,
  ],
  ["is complete for Corvena's employee once that report is attached", corvenaEmployee, both, 1, true],
  ["is complete for Lusenta's employee", lusentaEmployee, both, 0, true],
  ['is incomplete until the customer says who has signed the report', {}, undefined, 0, false],
])('the last page for two vehicles %s', (_, agency, signature, count, isReady) => {
  const { getDraft, goToNextPage } = renderClaimPage(
    MeAndCounterpartLastDataInputPage,
    { agreementData: { signature }, accidentData: { phoneNumber: '3335550177' } },
    {
      auth: { agency: agency as never },
      files: [{ name: 'cai.jpg', size: '1 KB' }].slice(0, count) as never,
    },
  );
  expect(goOn().disabled).toBe(!isReady);
  fireEvent.click(goOn());
  expect(getDraft().accidentData?.authorityCode).toBe(isReady ? '10' : undefined);
  expect(goToNextPage).toHaveBeenCalledTimes(Number(isReady));
});
