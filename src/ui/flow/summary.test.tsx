import { render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { OpenAccidentsPages } from '@/claims/open/models/pages';
import { clock } from '@/core/clock';
import { OpenRequestPages } from '@/pension/models/openRequest';
import { DataSummary } from './DataSummary';
import type { Summary } from './readSummary';
import { SummaryCard } from './SummaryCard';

jest.spyOn(clock, 'now').mockReturnValue(Date.parse('2025-03-09T12:00:00'));

const claim = {
  accidentData: { date: '01/02/2025', place: { nationCode: 'ES' }, driverAccidentBaremeCode: '99' },
  cartoolData: { type: 'openAccident.choose_cartool_type_mine_title', name: 'Bianchi' },
} as const;

const visit = {
  selectedInsured: 'Anna',
  examTypeInfo: { name: 'TAC' },
  datePreferences: { '1': {}, '2': { fullDate: '01/02/2025', fullTime: 'Mattino (08:00 - 10:00)' }, '3': {} },
};

const booking = { type: 'booking', bookingFlow: { type: 'extraRecovery' }, bookingFormModel: visit } as const;

test.each<[string, Summary, string]>([
  [
    'the data of a claim, without the answers that are missing',
    { type: 'openAccident', page: OpenAccidentsPages.kaskoAccidentDataInput, openAccident: claim },
    'Dinamiche evento|Luogo evento|Estero|Data evento|01/02/2025',
  ],
  [
    'the circumstances of a claim, known or not',
    { type: 'openAccident', page: OpenAccidentsPages.chooseBaremeAccidentReasons, openAccident: claim },
    'Dinamiche evento (circostanze)|Il tuo veicolo|-|Controparte|-',
  ],
  [
    'the car shop under its kind',
    { type: 'openAccident', page: OpenAccidentsPages.chooseCartoolType, openAccident: claim },
    'Scegli una carrozzeria|La mia carrozzeria|Nome carrozzeria|Bianchi',
  ],
  [
    'the exam of a visit',
    { ...booking, page: 'examTypeInfoInput' },
    'Tipo di prestazione|Nome prestazione|TAC|Eventuali note o motivazioni|-',
  ],
  [
    'the dates of a visit by their own numbers',
    { ...booking, page: 'bookingDetailsDataInput' },
    'Dettagli prenotazione|2° preferenza|01/02/2025\nMattino (08:00 - 10:00)',
  ],
  [
    'a craftsman, asked for today',
    { type: 'homeBooking', bookingHomeFormModel: { phoneNumber: '333 1' } },
    'Dettagli prenotazione|Data prenotazione|09/03/2025|Contatto telefonico|333 1',
  ],
  [
    'a request to the fund',
    { type: 'openRequest', page: OpenRequestPages.editDocuments, openRequestFormModel: {} },
    'Dettagli richiesta|Descrizione richiesta|Nessuna descrizione inserita',
  ],
])('a recap of %s', (_, summary, texts) => {
  const { container } = render(<DataSummary summary={summary} />);
  expect(Array.from(container.querySelectorAll('[dir]'), ({ textContent }) => textContent).join('|')).toBe(
    texts,
  );
  expect(screen.queryByRole('button')).toBeNull();
});

test.each<[string, ComponentProps<typeof SummaryCard>, string]>([
  [
    'a car shop without address',
    { type: 'cartool', cartool: { name: 'Bianchi' } },
    'Nome carrozzeria Bianchi',
  ],
  [
    'a witness',
    { type: 'witnessesAndInjured', person: { name: 'Mario', surname: 'Rossi', phoneNumber: '333.12' } },
    'Nome e cognome Mario Rossi|Telefono 333.12',
  ],
  [
    'somebody who was hurt',
    {
      type: 'witnessesAndInjured',
      person: { type: 'injured-personal-data', injuredRole: '05', name: 'Anna' },
    },
    'Ruolo Passeggero|Nome e cognome Anna',
  ],
])('a card of %s', (_, card, rows) => {
  const { container } = render(<SummaryCard {...card} editEnabled />);
  const labels = Array.from(container.querySelectorAll('div[aria-label]'), (row) =>
    row.getAttribute('aria-label'),
  );
  expect(labels.map((label) => label?.trim()).join('|')).toBe(rows);
  expect(screen.getAllByRole('button')).toHaveLength(1);
});
