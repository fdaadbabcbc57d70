/** Throws if a required value is missing: `value ?? isRequired('name')`. */
export const isRequired = (name: string): never => {
  throw new Error(`Key: ${name} is required`);
};
