import type { ServicesModel } from './models/services';

export interface ServicesState {
  load: boolean;
  model?: ServicesModel;
  addressLookupLoading: boolean;
  /** The telemedicine screen has not been opened yet. */
  medicine: boolean;
}

export const servicesInitialState: ServicesState = {
  load: true,
  addressLookupLoading: false,
  medicine: true,
};
