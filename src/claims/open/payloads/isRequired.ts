/** Ends the writing of a claim that lacks what the claims service demands: `value || isRequired('name')`. */
export const isRequired = (name: string): never => {
  throw new Error(`Error: ${name} is required. Received undefined`);
};
