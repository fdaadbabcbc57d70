import { closeRoute } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { OpenAccidentsPages } from '../models/pages';
import { AccidentInfoPage } from './AccidentInfoPage';
import { GlassCompanyInfoPage } from './GlassCompanyInfoPage';

export const OpenAccidentPageInfo = ({ route: { key, params } }: RouteProps<'OpenAccidentPageInfo'>) => {
  const Page =
    params?.type === OpenAccidentsPages.chooseCristalCompany ? GlassCompanyInfoPage : AccidentInfoPage;
  return <Page onBackPress={() => closeRoute(key)} />;
};
