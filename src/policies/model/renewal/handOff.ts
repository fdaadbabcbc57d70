/** Where a renewal goes on: to the page of the policy as it is, or to that of its sale proposal. */
export const RENEW = 'RENEW';
export const RENEWTV = 'RENEWTV';
