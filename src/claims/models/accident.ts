/** The status text of a claim that is still open. */
export const APERTO = 'APERTO';

/** A claim in lists. */
export interface AccidentModel {
  result: string;
}
