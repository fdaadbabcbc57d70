import type { RouteProps } from '@/core/navigation/routeParams';
import { useLocalization } from '@/core/texts/useLocalization';
import { useUploadSession } from '@/requests/uploads/useUploadSession';
import { FormType } from '../formType';
import { ContactForm } from './ContactForm';
import { ProfessionForm } from './ProfessionForm';

export const ProfileEdit = ({ route }: RouteProps<'ProfileEdit'>) => {
  const { t } = useLocalization();
  // `sendRequest` attaches the files of the upload session opened last. Open an empty one, so that it doesn't
  // send those of another form.
  useUploadSession();

  if (route.params.formType !== FormType.JOB) return <ContactForm route={route} />;
  const titles = { condition: t('profile.work_condition'), profession: t('profile.profile.profession') };
  return <ProfessionForm route={route} titles={titles} />;
};
