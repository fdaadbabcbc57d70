/** Throws if the claim lacks a value that the claims service requires: `value || isRequired('name')`. */
export const isRequired = (name: string): never => {
  throw new Error(`Error: ${name} is required. Received undefined`);
};
