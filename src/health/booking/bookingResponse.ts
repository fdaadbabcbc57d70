import { expectRecord } from '@/core/backend/expectRecord';

interface Outcome {
  /** Without an `Esito`, the request was accepted. */
  Result: { Esito?: string; DescrizioneErrore?: string };
}

/** Response of the booking service. After a 'Ko' it has only the outcome. */
export type BookingResponse<Content = object> = Outcome & Content;

export const isAccepted = ({ Result }: Outcome) => expectRecord(Result).Esito !== 'Ko';

/** The reason becomes the modal's title; without one the modal has its default. */
export const getErrorParams = (response?: Outcome) => ({
  title: response?.Result.DescrizioneErrore || undefined,
});
