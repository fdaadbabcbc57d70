import type { RootState } from '@/core/state';

type Selector<Result> = (state: RootState) => Result;

/** Computes anew only when an input is another object than the last time, so that screens aren't redrawn for nothing. */
export const createSelector = <Inputs extends unknown[], Result>(
  selectors: { [Index in keyof Inputs]: Selector<Inputs[Index]> },
  compute: (...inputs: Inputs) => Result,
): Selector<Result> => {
  let last: { inputs: Inputs; result: Result } | undefined;
  return (state) => {
    const inputs = selectors.map((select) => select(state)) as Inputs;
    if (!last || inputs.some((input, index) => input !== last?.inputs[index])) {
      last = { inputs, result: compute(...inputs) };
    }
    return last.result;
  };
};
