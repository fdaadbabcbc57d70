import { UserRequestInformation } from './options';

/** The appointment, or the call, that the customer is asking for. */
export interface Briefing {
  /** What it is about. */
  type?: string;
  /** "YYYY-MM-DD" */
  day?: string;
  /** The chosen slot or part of the day, as shown. */
  time?: string;
  phoneNumber?: string;
  notes?: string;
  /** The numbers of a policy and of a claim. */
  insurance?: string;
  accident?: string;
}

const aboutOne: (string | undefined)[] = [UserRequestInformation.insurance, UserRequestInformation.accident];

/** Another day has other times, and only some questions are about a policy or a claim. */
export const changeBriefing = (briefing: Briefing, change: Briefing): Briefing => ({
  ...briefing,
  ...('day' in change && { time: undefined }),
  ...('type' in change && !aboutOne.includes(change.type) && { insurance: undefined, accident: undefined }),
  ...change,
});
