/** Kinds of claims. Each value is the text key of its title. */
export const AccidentType = {
  me: 'openAccident.car_accident_just_me_title',
  meAndCounterpart: 'openAccident.car_accident_with_counterpart_title',
  home: 'insurances.home',
  carOther: 'openAccident.car_other',
  other: 'openAccident.other',
} as const;

export type AccidentType = (typeof AccidentType)[keyof typeof AccidentType];

export const isCarAccident = (type?: AccidentType) =>
  type === AccidentType.me || type === AccidentType.meAndCounterpart;
