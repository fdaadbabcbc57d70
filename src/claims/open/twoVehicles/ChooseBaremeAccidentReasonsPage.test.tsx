import { fireEvent, screen } from '@testing-library/react';
import { renderClaimPage } from '../testing';
import { ChooseBaremeAccidentReasonsPage } from './ChooseBaremeAccidentReasonsPage';

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('each vehicle has one circumstance, and never the one of the other', () => {
  const { getDraft, goToNextPage } = renderClaimPage(ChooseBaremeAccidentReasonsPage);
  const isReady = () => !screen.getByRole<HTMLButtonElement>('button', { name: 'Continua' }).disabled;
  const codes = () => [
    getDraft().accidentData?.driverAccidentBaremeCode,
    getDraft().accidentData?.counterpartAccidentBaremeCode,
  ];

  press('Stava parcheggiando Il tuo veicolo');
  press('Sorpassava Il tuo veicolo');
  expect(isReady()).toBe(false);
  press('Stava parcheggiando Controparte');
  expect(codes()).toEqual(['11', '03']);
  expect(isReady()).toBe(true);

  press('Stava parcheggiando Il tuo veicolo');
  expect(codes()).toEqual(['03', undefined]);
  expect(isReady()).toBe(false);
  press('Stava parcheggiando Il tuo veicolo selezionato');
  press('Retrocedeva Controparte');
  expect(codes()).toEqual(['03', '14']);
  press('Continua');
  expect(goToNextPage).toHaveBeenCalledWith(10);
});
