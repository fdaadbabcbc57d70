/** Only Android needs it. By default, a list renders a `ScrollView` with these events. */
export const withoutMomentumEvents = undefined;
