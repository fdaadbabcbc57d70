import { randomUUID } from 'node:crypto';
import type { Person } from '../../people';
import { throwHttpError } from '../../httpError';
import type { Database } from '../../database';
import type { Call, Endpoints } from '../endpoint';

/** Files uploaded for one form, by name. Removed when the form is sent or closed. */
export interface FileSession {
  owner: string;
  files: Map<string, { Id: string; FileName: string; MimeType: string; Size: number }>;
}

type CustomersCall = Pick<Call, 'params'> & { person: Person };

const findSession = ({ person, params }: CustomersCall, { fileSessions }: Database) => {
  const session = fileSessions.get(params.SessionId);
  return session?.owner === person.client.CodiceCliente
    ? session
    : throwHttpError(404, 'Sessione non trovata.');
};

/** Returns the names of the files attached to a form, and ends their upload session. */
export const takeFiles = (call: CustomersCall, world: Database) => {
  if (!call.params.SessionId) return [];
  const { files } = findSession(call, world);
  const names = [...files.keys()];
  files.clear();
  return names;
};

export const uploadsEndpoints: Endpoints = {
  'ws/FileStagingApp/1.0/StartSession': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente'],
    handler: ({ person }, { fileSessions }) => {
      const SessionId = randomUUID();
      fileSessions.set(SessionId, { owner: person.client.CodiceCliente, files: new Map() });
      return { SessionId };
    },
  },

  'ws/FileStagingApp/1.0/UploadFile': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'SessionId', 'FileBody', 'FileName'],
    handler: (call, world) => {
      const { FileName, MimeType, FileBody } = call.params;
      const Size = Buffer.from(FileBody, 'base64').length;
      const file = { Id: randomUUID(), FileName, MimeType, Size };
      findSession(call, world).files.set(FileName, file);
      return file;
    },
  },

  'ws/FileStagingApp/1.0/RemoveFile': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'SessionId', 'FileName'],
    handler: (call, world) => {
      findSession(call, world).files.delete(call.params.FileName);
      return { Success: true };
    },
  },

  'ws/FileStagingApp/1.0/CloseSession': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'SessionId'],
    handler: (call, world) => {
      findSession(call, world);
      world.fileSessions.delete(call.params.SessionId);
      return { Success: true };
    },
  },
};
