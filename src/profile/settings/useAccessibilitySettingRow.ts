import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';

export const useAccessibilitySettingRow = (title: string, description = '') => {
  const { t } = useLocalization();

  return {
    accessibilityLabelSwitch: `${t('accessibility.edit')} ${title}`,
    accessibilityHintSwitch: joinHint(t('accessibility.to_edit'), title),
    accessibilityHintEdit: joinHint(t('accessibility.navigate_to'), description),
  };
};
