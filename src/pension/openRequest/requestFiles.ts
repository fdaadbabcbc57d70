/** Upload fields of a request: `module` for the fund's form, filled in, and `extra` for all other files. */
export type RequestFiles = 'module' | 'extra';
