import { act, screen } from '@testing-library/react';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes } from '@/core/navigation/testing';
import { postDeleteAccountSuccessAction } from '@/requests/actions';
import { LocalRequestStatusModel } from '@/requests/statuses/requestStatus';
import { renderForms, press } from '@/requests/testing';
import { DeleteProfile } from './DeleteProfile';

const CALL = 'SendMailCancellazioneAccount';

const open = (...responses: object[]) => {
  jest.useFakeTimers();
  const app = renderForms({
    customer: {
      CodiceCliente: '1',
      DescTipoCliente: 'Persona giuridica',
      RagioneSociale: 'Officina Vitali',
      PartitaIva: '012',
      NumeroCellulare: '',
      NumeroTelefonoFisso: '02',
    },
    screens: { DeleteProfile },
    responses: { [CALL]: () => ({ data: responses.shift() }) },
    slices: {},
    watchers: [],
  });
  const show = () => act(() => navigateTo(Screens.deleteProfile));
  show();
  return { ...app, show };
};

const isOff = () => screen.getByRole('button', { name: 'Conferma' }).getAttribute('aria-disabled') === 'true';

test('a deletion can be requested again after an error, but not after a success', async () => {
  const { dispatch, show, requestsTo } = open({}, { Success: true });
  const others = new LocalRequestStatusModel('delete_account', '120', undefined, '2');
  act(() => void dispatch(postDeleteAccountSuccessAction(others)));
  await press('Conferma');
  await press('Ho capito');
  expect(isOff()).toBe(false);

  await press('Conferma');
  screen.getByText('Ti informeremo tramite e-mail, non appena l’attività sarà conclusa');
  await press('Ho capito');
  expect(getOpenRoutes()).toEqual(['Home']);

  show();
  screen.getByText('Richiesta in elaborazione');
  expect(isOff()).toBe(true);
  expect(requestsTo(CALL)).toHaveLength(2);
  expect(requestsTo(CALL)[1]).toMatchObject({
    RagioneSociale: 'Officina Vitali',
    PIva: '012',
    Telefono: '02',
  });
});
