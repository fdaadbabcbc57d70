import { companyData } from './companyData';
import { isLusentaBuild } from './native';

/** Data of the company that this build is for. */
export const getCompanyData = () => (isLusentaBuild() ? companyData.lusenta : companyData.corvena);
