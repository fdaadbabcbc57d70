import type { AppPage } from './appPage';
import { openRoute } from './openRoute';

/** Opens the form for a free-text request with attachments. Needs a signed-in customer. */
export const openRequestForm = async (app: AppPage) => {
  await openRoute(app.page, 'Requests', {
    type: 'other_request',
    title: 'Altre richieste',
    description:
      'Inserisci il testo della tua richiesta. Se lo ritieni utile, puoi anche allegare dei documenti.',
    insuranceNumber: '134/100000021',
  });
  await app.see('Altre richieste');
};
