/** The catalogue's former address, until the tests of claims ask for the new one. */
export { servicesReducer } from '../catalogue/reducer';
