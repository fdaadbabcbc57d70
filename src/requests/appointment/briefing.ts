import { UserRequestInformation } from './options';

/** The appointment or call that the customer is requesting. */
export interface Briefing {
  /** Topic of the appointment. */
  type?: string;
  /** "YYYY-MM-DD" */
  day?: string;
  /** Label of the chosen slot or part of the day. */
  time?: string;
  phoneNumber?: string;
  notes?: string;
  /** Numbers of the chosen policy and claim. */
  insurance?: string;
  accident?: string;
}

const topicsWithSubject: (string | undefined)[] = [
  UserRequestInformation.insurance,
  UserRequestInformation.accident,
];

/**
 * A new day clears the time, because each day has its own slots. A new topic clears the policy and claim,
 * unless it needs one.
 */
export const changeBriefing = (briefing: Briefing, change: Briefing): Briefing => ({
  ...briefing,
  ...('day' in change && { time: undefined }),
  ...('type' in change &&
    !topicsWithSubject.includes(change.type) && { insurance: undefined, accident: undefined }),
  ...change,
});
