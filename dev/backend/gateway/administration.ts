import { encrypt } from '../cipher';
import { decryptParam } from './encrypted';
import type { Endpoints } from './endpoint';

export const administration: Endpoints = {
  'ws/AdministrationApp/1.0/EncryptAES': {
    method: 'post',
    needs: 'key',
    required: ['Data'],
    answer: ({ params }) => ({ Result: encrypt(params.Data) }),
  },

  'ws/AdministrationApp/1.0/DecryptAES': {
    method: 'post',
    needs: 'key',
    required: ['Data'],
    answer: ({ params }) => ({ Result: decryptParam(params.Data) }),
  },
};
