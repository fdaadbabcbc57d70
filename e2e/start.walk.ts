import { walk } from './harness/walk';

walk('the app opens', async ({ app }) => {
  await app.open();
  await app.see('CorvenaMutua');
});
