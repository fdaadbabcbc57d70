interface Outcome {
  Result: { Esito?: string; DescrizioneErrore?: string };
}

/** Response of the booking service. After a 'Ko' it has only the outcome. */
export type BookingAnswer<Content = object> = Outcome & Content;

export const isAccepted = ({ Result }: Outcome) => Result.Esito !== 'Ko';

/** A sent booking needs an explicit outcome; for a list, a missing one is fine. */
export const isConfirmed = (answer: Outcome) => Boolean(answer.Result.Esito) && isAccepted(answer);

/** The reason becomes the modal's title; without one the modal has its default. */
export const getErrorParams = (answer?: Outcome) => ({
  title: answer?.Result.DescrizioneErrore || undefined,
});
