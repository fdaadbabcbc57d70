import { json, Router, urlencoded } from 'express';
import { createCalls } from './calls';
import { createControl } from './control';
import { createDemoFiles } from './demo/files';
import { takeEvents } from './events';
import { createGateway } from './gateway/gateway';
import { createIdentityProvider } from './identity/identity';
import { answerMaps } from './maps';
import { originOf } from './origin';
import { previewDocument } from './preview/document';
import { createFiles } from './preview/files';
import { createPreviewServices } from './preview/services';
import { showDocument, showNotice, showSite } from './preview/sites';
import { answerRefusals } from './refusal';
import { createWorld } from './world';

const readBody = [json({ limit: '50mb' }), urlencoded({ extended: true, limit: '50mb' })];

/** Everything the preview talks to, under the address of the preview itself. */
export const createBackend = () => {
  const calls = createCalls();
  let world = createWorld();
  const getWorld = () => world;

  const reset = () => {
    world = createWorld();
    calls.clear();
  };

  return Router()
    .get('/preview.json', (request, response) => {
      response.json(previewDocument(request.query, originOf(request)));
    })
    .use('/dev', readBody, createControl(calls, getWorld, reset))
    .use('/backend', readBody, calls.meet, createGateway(getWorld))
    .use('/identity', readBody, calls.meet, createIdentityProvider(getWorld))
    .use('/maps', calls.meet, answerMaps)
    .post('/events/wellness/messages', readBody, calls.meet, takeEvents(getWorld))
    .use('/sites/documenti', calls.meet, showDocument)
    .get(/^\/sites\/.+\.pdf$/, calls.meet, showNotice)
    .use('/sites', readBody, calls.meet, showSite)
    .use('/preview/files/demo', calls.meet, createDemoFiles())
    .use('/preview/files', createFiles(getWorld))
    .use('/preview', readBody, calls.meet, createPreviewServices(getWorld))
    .use(answerRefusals);
};
