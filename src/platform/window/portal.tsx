/** Only iPhones need portals: see `portal.ios.tsx`. */
export { Fragment as Portal } from 'react';

export const PortalHost = () => null;
