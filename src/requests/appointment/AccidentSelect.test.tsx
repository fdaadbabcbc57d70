import { fireEvent, render, screen } from '@testing-library/react';
import { AccidentModel, type AccidentRecord } from '@/policies/model/claims/accident';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { AccidentSelect } from './AccidentSelect';

const claim = (record: Partial<AccidentRecord>) =>
  new AccidentModel({
    ChiaveSinistro: `S/${record.NumeroSinistro}`,
    ChiavePolizza: 'P1',
    NomeProdotto: 'Casa Protetta',
    NumeroPolizza: '120/17',
    DataAccadimento: '2026-05-05T00:00:00',
    EsitoSinistro: 'CHIUSO',
    ...record,
  });

const open = (insurances: object) => {
  const { open: routes } = mockNavigator({ top: 'AppointmentRequest' });
  routes.push({ name: 'AccidentSelect', key: 'picker' });
  const { actions, wrapper } = mockStore({ insurances, auth: {} });
  render(<AccidentSelect route={{ key: 'picker', params: undefined }} />, { wrapper });
  return { actions, routes };
};

test('the first claim that is pressed is the chosen one, and its form stays open', () => {
  const { actions, routes } = open({
    accidents: [claim({ NumeroSinistro: '2026/1' }), claim({ EsitoSinistro: 'NUOVO' })],
  });
  const [numbered, other] = screen.getAllByRole('button');
  expect(numbered.textContent).toContain('Numero polizza 120/17');
  expect(numbered.textContent).toContain('Sinistro chiuso');
  expect(other.textContent).toBe('Casa ProtettaData sinistro:05/05/2026N. Sinistro:-');

  fireEvent.click(numbered);
  fireEvent.click(other);
  expect(actions).toEqual([{ type: 'SET_APPOINTMENT_REQUEST', payload: { accident: '2026/1' } }]);
  expect(routes.map(({ name }) => name)).toEqual(['AppointmentRequest']);
});

test('claims that failed to load are loaded again', () => {
  const { actions } = open({ accidents: [], errorAccidents: true });
  fireEvent.click(screen.getByRole('button', { name: 'Riprova' }));
  expect(actions).toMatchObject([{ type: 'GET_ACCIDENTS_BY_USER_LOADING' }]);
});
