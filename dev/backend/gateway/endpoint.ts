import type { ApiPath } from '@/core/backend/apiPaths';
import type { Person } from '../people';
import type { Database } from '../database';

/** What the app adds to nearly every call. */
export const defaultParams = ['Compagnia', 'Device', 'CodiceApplicazione', 'Versione', 'SistemaOperativo'];

export interface Call {
  /** What follows the endpoint's own path, cut at the slashes. */
  segments: string[];
  /** Query and body together. */
  params: Record<string, any>;
  /** Of the server, as the caller sees it. */
  origin: string;
  /** The people of the company that calls: one company knows nothing of the other's. */
  customers: Person[];
}

interface Common {
  method: 'get' | 'post' | 'put' | 'delete';
  required?: readonly string[];
  /** For the calls that the app sends without its five default parameters. */
  withoutDefaults?: true;
}

/** Open to anyone who has the gateway key. */
interface KeyEndpoint extends Common {
  needs: 'key';
  handler: (call: Call, world: Database) => unknown;
}

/** For a signed-in customer, about himself only. */
interface TokenEndpoint extends Common {
  needs: 'token';
  handler: (call: Call & { person: Person }, world: Database) => unknown;
}

export type Endpoint = KeyEndpoint | TokenEndpoint;

export type Endpoints = Partial<Record<ApiPath, Endpoint>>;

/** How most services say that they did not do what they were asked. */
export const failure = (text: string) => ({ Success: false, DescrizioneErrore: text });
