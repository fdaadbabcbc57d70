/** Added to calls that must not be repeated. Only Android needs a header: iPhones don't repeat a POST. */
export const singleAttempt: Record<string, string> = {};
