const morning = ['09:00-09:30', '09:30-10:00', '11:30-12:00'];
const afternoon = ['15:00-15:30', '16:30-17:00'];

/** From Sunday on: a week holds every kind of day. */
const week = [[], [...morning, ...afternoon], morning, afternoon, [], ['07:00-07:30'], []];

/** When an agency has time for customers on a day, written "YYYY-MM-DD". */
export const freeSlotsOf = (day: string) => week[new Date(day).getUTCDay()] ?? [];
