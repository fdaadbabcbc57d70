/** Describes a backend call. `getRequest` adds the authorization and the customer's code. */
export interface ApiParams {
  /** An `ApiPaths` value, with segments appended where needed, an absolute address, or '' when `baseUrl` is the whole endpoint. */
  apiPath: string;
  method?: 'get' | 'post' | 'delete';
  params?: Record<string, unknown>;
  headers?: Record<string, string>;
  baseUrl?: string;
  removeDefault?: boolean;
  requestClientCode?: boolean;
  encode?: boolean;
}
