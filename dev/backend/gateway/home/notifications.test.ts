import { ApiPaths } from '@/core/backend/apiPaths';
import { startBackend } from '../../testing';

test('read notifications, changed topics and a seen gift are saved', async () => {
  const backend = await startBackend();
  const CodiceCliente = '10000002';
  const token = await backend.signIn('marco.ferri@example.it');
  const get = (path: string) => backend.get(path, { CodiceCliente }, token);
  const post = (path: string, params: object) => backend.post(path, { CodiceCliente, ...params }, token);

  expect(await post(ApiPaths.setReadNotification, { IdNotifica: 99 })).toMatchObject({ Success: false });
  await post(ApiPaths.setReadNotification, { IdNotifica: 2 });
  const notices: { NotificaLetta: boolean }[] = await get(ApiPaths.getNotifications);
  expect(notices.map(({ NotificaLetta }) => NotificaLetta)).toEqual([false, true, false, false, false]);

  await backend.post(ApiPaths.postDeviceRegistration, {
    CodiceCliente,
    AppId: 'hub',
    DeviceId: 'phone',
    PushNotifHandler: 'token',
    DeviceType: 1,
  });
  const TipiArgomento = [{ Codice: 'METEO', Abilitato: false }];
  await post(ApiPaths.postNotificationsConfig, {
    IdHardwareDispositivo: 'phone',
    TipiArgomento,
    DispositivoAbilitatoNotifiche: true,
  });
  expect(await get(ApiPaths.getNotificationsConfigs)).toMatchObject({
    Dispositivi: [{ ConfigurazioneArgomentoNotifica: TipiArgomento }],
  });

  await post(ApiPaths.setAdStatusByCode, { CodiceAnnuncio: 'J1' });
  expect(await get(ApiPaths.getAdsStatus)).toMatchObject({
    Annunci: { JakalaAnnuncio: [{ AttivaByDefault: false }] },
  });
  await backend.close();
});
