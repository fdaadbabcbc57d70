import { failure, type Endpoints } from '../endpoint';

export const notificationsEndpoints: Endpoints = {
  'ws/NotificheApp/1.0/GetNotifiche': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    handler: ({ person }) => person.notifications,
  },

  'ws/NotificheApp/1.0/ContrassegnaNotificaComeLetta': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'IdNotifica'],
    handler: ({ person, params }) => {
      const notice = person.notifications.find(({ IdNotifica }) => IdNotifica === params.IdNotifica);
      if (!notice) return failure('Notifica non trovata.');
      notice.NotificaLetta = true;
      return { Success: true };
    },
  },

  'ws/PushNotificationApp/1.0/GetDatiDispositivoByCliente': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    handler: ({ person }) => ({ Dispositivi: person.devices }),
  },

  'ws/PushNotificationApp/1.0/AbilitazioneArgomentiNotifica': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'IdHardwareDispositivo', 'TipiArgomento', 'DispositivoAbilitatoNotifiche'],
    handler: ({ person, params }) => {
      const device = person.devices.find(
        ({ IdDispositivo }) => IdDispositivo === params.IdHardwareDispositivo,
      );
      if (!device) return failure('Dispositivo non trovato.');
      device.ConfigurazioneArgomentoNotifica = params.TipiArgomento;
      return { Success: true };
    },
  },
};
