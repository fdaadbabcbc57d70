export interface ServicesState {
  load: boolean;
  addressLookupLoading: boolean;
  /** The telemedicine screen has not been opened yet. */
  medicine: boolean;
}

export const servicesInitialState: ServicesState = {
  load: true,
  addressLookupLoading: false,
  medicine: true,
};
