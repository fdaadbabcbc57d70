import { json, Router, urlencoded } from 'express';
import { createInterceptor } from './interceptor';
import { createControl } from './control';
import { createDemoFiles } from './demo/files';
import { receiveStepReport } from './stepReports';
import { createGateway } from './gateway/gateway';
import { createIdentityProvider } from './identity/identity';
import { serveMaps } from './maps';
import { originOf } from './origin';
import { previewDocument } from './preview/document';
import { createFiles } from './preview/files';
import { createPreviewServices } from './preview/services';
import { showDocument, showNotice, showSite } from './preview/sites';
import { handleHttpErrors } from './httpError';
import { createDatabase } from './database';

const readBody = [json({ limit: '50mb' }), urlencoded({ extended: true, limit: '50mb' })];

/** All services that the browser preview calls, under the preview's own address. */
export const createBackend = (options?: Parameters<typeof createInterceptor>[0]) => {
  const calls = createInterceptor(options);
  let world = createDatabase();
  const getDatabase = () => world;

  const reset = () => {
    world = createDatabase();
    calls.clear();
  };

  return Router()
    .get('/preview.json', (request, response) => {
      response.json(previewDocument(request.query, originOf(request)));
    })
    .use('/dev', readBody, createControl(calls, getDatabase, reset))
    .use('/backend', readBody, calls.interceptRequest, createGateway(getDatabase))
    .use('/identity', readBody, calls.interceptRequest, createIdentityProvider(getDatabase))
    .use('/maps', calls.interceptRequest, serveMaps)
    .post('/events/wellness/messages', readBody, calls.interceptRequest, receiveStepReport(getDatabase))
    .use('/sites/documenti', calls.interceptRequest, showDocument)
    .get(/^\/sites\/.+\.pdf$/, calls.interceptRequest, showNotice)
    .use('/sites', readBody, calls.interceptRequest, showSite)
    .use('/preview/files/demo', calls.interceptRequest, createDemoFiles())
    .use('/preview/files', createFiles(getDatabase))
    .use('/preview', readBody, calls.interceptRequest, createPreviewServices(getDatabase))
    .use(handleHttpErrors);
};
