interface Outcome {
  Result: { Esito?: string; DescrizioneErrore?: string };
}

/** Response of the booking service. After a 'Ko' it has only the outcome. */
export type BookingResponse<Content = object> = Outcome & Content;

export const isAccepted = ({ Result }: Outcome) => Result.Esito !== 'Ko';

/** A sent booking needs an explicit outcome; for a list, a missing one is fine. */
export const isConfirmed = (response: Outcome) => Boolean(response.Result.Esito) && isAccepted(response);

/** The reason becomes the modal's title; without one the modal has its default. */
export const getErrorParams = (response?: Outcome) => ({
  title: response?.Result.DescrizioneErrore || undefined,
});
