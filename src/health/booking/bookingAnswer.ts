interface Outcome {
  Result: { Esito?: string; DescrizioneErrore?: string };
}

/** What the service of bookings answers: more than the outcome when it doesn't refuse. */
export type BookingAnswer<Content = object> = Outcome & Content;

export const isAccepted = ({ Result }: Outcome) => Result.Esito !== 'Ko';

/** A booking that was sent needs a word of its outcome; a list that came does without. */
export const isConfirmed = (answer: Outcome) => Boolean(answer.Result.Esito) && isAccepted(answer);

/** The reason is the title of the error; without one it has its own. */
export const getErrorParams = (answer?: Outcome) => ({
  title: answer?.Result.DescrizioneErrore || undefined,
});
