import type { ServicesModel } from './models/services';

export interface ServicesState {
  load: boolean;
  /** When loading fails, `model` still has the services that are always available. */
  error: boolean;
  model?: ServicesModel;
  addressLookupLoading: boolean;
  /** Address of the last position that was looked up. */
  lookedUpAddress?: string;
  /** Whether the telemedicine screen has never been opened yet. */
  medicine: boolean;
}

export const servicesInitialState: ServicesState = {
  load: true,
  error: false,
  addressLookupLoading: false,
  medicine: true,
};
