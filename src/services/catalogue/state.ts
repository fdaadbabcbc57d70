import type { ServicesModel } from './models/services';

export interface ServicesState {
  load: boolean;
  /** What `model` has without an answer is all that is known. */
  error: boolean;
  model?: ServicesModel;
  addressLookupLoading: boolean;
  /** Of the position that was asked for last. */
  lookedUpAddress?: string;
  /** The telemedicine screen has not been opened yet. */
  medicine: boolean;
}

export const servicesInitialState: ServicesState = {
  load: true,
  error: false,
  addressLookupLoading: false,
  medicine: true,
};
