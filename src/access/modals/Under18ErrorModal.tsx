import { isLusentaBuild } from '@/core/configuration/native';
import type { RouteProps } from '@/core/navigation/routeParams';
import { mailTo } from '@/core/links/contacts';
import { useLocalization } from '@/core/texts/useLocalization';
import { ModalCard } from '@/ui/modals/ModalCard';
import { ModalText } from '@/ui/modals/ModalText';
import { UnderstoodButton } from '@/ui/modals/UnderstoodButton';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { linkText } from '@/ui/theme';

/** Minors can sign up only after a guardian has written to the company. */
export const Under18ErrorModal = ({ route }: RouteProps<'Under18ErrorModal'>) => {
  const { t } = useLocalization();
  const close = useCloseOnce(route.key);
  const company = isLusentaBuild() ? 'lsn' : 'cvn';
  const address = t(`common.modals.contact_under18_email_${company}`);

  return (
    <ModalCard buttons={<UnderstoodButton onPress={() => close()} />} title={t('common.modals.attention')}>
      <ModalText>
        {t('common.modals.under18_message1')}
        <Text maxFontSizeMultiplier={maxTitleFontScale} onPress={() => mailTo(address)} style={linkText}>
          {address}
        </Text>
        {t('common.modals.under18_message2')}
      </ModalText>
    </ModalCard>
  );
};
