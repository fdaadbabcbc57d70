import { StyleSheet } from 'react-native';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useLocalization } from '@/core/texts/useLocalization';
import { ModalCard } from '@/ui/modals/ModalCard';
import { ModalText } from '@/ui/modals/ModalText';
import { UnderstoodButton } from '@/ui/modals/UnderstoodButton';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { colors, fonts } from '@/ui/theme';

/** Explains the questionnaire, on top of its first question. */
export const QuestionnaireIntroModal = ({ route }: RouteProps<'QuestionnaireIntro'>) => {
  const { t } = useLocalization();
  const close = useCloseOnce(route.key);

  return (
    <ModalCard
      buttons={<UnderstoodButton onPress={() => close()} title={t('iorp.iorp_questionnaire_intro_start')} />}
      title={t('iorp.iorp_questionnaire_intro_title')}
    >
      <ModalText style={styles.subtitle}>{t('iorp.iorp_questionnaire_intro_subtitle')}</ModalText>
      <ModalText>{t('iorp.iorp_questionnaire_intro_description')}</ModalText>
    </ModalCard>
  );
};

const styles = StyleSheet.create({ subtitle: { color: colors.blue_web, fontFamily: fonts.bold } });
