/** Stands in for a value without which a request can't be written: `value ?? isRequired('name')`. */
export const isRequired = (name: string): never => {
  throw new Error(`Key: ${name} is required`);
};
