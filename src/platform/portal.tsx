/** Only iPhones need it. */
export { Fragment as Portal } from 'react';

export const PortalHost = () => null;
