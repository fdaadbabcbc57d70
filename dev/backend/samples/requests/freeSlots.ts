const morning = ['09:00-09:30', '09:30-10:00', '11:30-12:00'];
const afternoon = ['15:00-15:30', '16:30-17:00'];

/** Starts on Sunday. Contains days with all, some and no free slots. */
const week = [[], [...morning, ...afternoon], morning, afternoon, [], ['07:00-07:30'], []];

/** Free slots of an agency on a day ("YYYY-MM-DD"). */
export const freeSlotsOf = (day: string) => week[new Date(day).getUTCDay()] ?? [];
