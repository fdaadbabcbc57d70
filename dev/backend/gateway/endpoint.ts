import type { ApiPath } from '@/core/backend/apiPaths';
import type { Person } from '../people';
import type { Database } from '../database';

/** Parameters that the app adds to nearly every call. */
export const defaultParams = ['Compagnia', 'Device', 'CodiceApplicazione', 'Versione', 'SistemaOperativo'];

export interface Call {
  /** Path segments after the endpoint's own path. */
  segments: string[];
  /** Query and body together. */
  params: Record<string, any>;
  /** Origin of the server, as the caller sees it. */
  origin: string;
  /** Customers of the calling company: those of the other company are invisible to it. */
  customers: Person[];
}

interface Common {
  method: 'get' | 'post' | 'delete';
  required?: readonly string[];
  /** For calls that the app sends without `defaultParams`. */
  withoutDefaults?: true;
}

/** Needs the gateway key only. */
interface KeyEndpoint extends Common {
  needs: 'key';
  handler: (call: Call, world: Database) => unknown;
}

/** Needs a signed-in customer, and handles their own data only. */
interface TokenEndpoint extends Common {
  needs: 'token';
  handler: (call: Call & { person: Person }, world: Database) => unknown;
}

export type Endpoint = KeyEndpoint | TokenEndpoint;

export type Endpoints = Partial<Record<ApiPath, Endpoint>>;

/** Response of most services to a request that they reject. */
export const failure = (text: string) => ({ Success: false, DescrizioneErrore: text });
