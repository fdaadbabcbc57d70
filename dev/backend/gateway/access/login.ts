import { TOKEN_PATH } from '../../identity/identity';
import type { Endpoints } from '../endpoint';

export const loginEndpoints: Endpoints = {
  'gateway/cIAM/1.0/loginEndpoint': {
    method: 'get',
    needs: 'key',
    withoutDefaults: true,
    handler: ({ origin }) => ({
      url: `${origin}/identity${TOKEN_PATH}`,
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      parameters: { grant_type: 'password', client_id: 'customer-app', scope: 'openid' },
    }),
  },
};
