/** The claim that the customer is opening. */
export interface OpenAccidentState {
  load: boolean;
}

export const openAccidentInitialState: OpenAccidentState = { load: false };
