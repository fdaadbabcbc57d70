/** Where a request takes files: the form of the fund, filled in, and whatever else belongs to it. */
export type RequestFiles = 'module' | 'extra';
