import { companyData } from './companyData';
import { isLusentaBuild } from './native';

/** Of the company that this build serves. */
export const getCompanyData = () => (isLusentaBuild() ? companyData.lusenta : companyData.corvena);
