import { useLocalization } from '@/core/texts/useLocalization';
import { mailTo } from '@/core/links/contacts';
import { openUrl } from '@/core/links/openUrl';
import { Images } from '@/ui/images';
import { CardGrid } from '@/ui/layout/CardGrid';
import type { AccidentDetailModel } from '@/policies/model/claims/accidentDetail';
import { ExpertContact } from './ExpertContact';

export const ExpertContacts = ({
  email,
  phoneNumber,
}: NonNullable<AccidentDetailModel['expertContacts']>) => {
  const { t } = useLocalization();
  if (!phoneNumber && !email) return null;

  return (
    <CardGrid>
      {phoneNumber && (
        <ExpertContact
          icon={Images.ic_user_contacts}
          onPress={() => openUrl(`tel:${phoneNumber.replaceAll(' ', '')}`)}
          purpose={t('accessibility.to_call')}
          title={t('insurances.accident_expert_number')}
          value={phoneNumber}
        />
      )}
      {email && (
        <ExpertContact
          icon={Images.ic_email}
          onPress={() => mailTo(email)}
          purpose={t('accessibility.send_mail')}
          title={t('insurances.accident_expert_email')}
          value={email}
        />
      )}
    </CardGrid>
  );
};
