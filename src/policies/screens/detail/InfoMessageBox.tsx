import type { InfoMessage } from '@/core/configuration/infoMessage';
import { useLocalization } from '@/core/texts/useLocalization';
import { Accordion } from '@/ui/blocks/Accordion';
import { HtmlText } from '@/ui/text/HtmlText';
import { getButtonColor } from './getButtonColor';

export const InfoMessageBox = ({ title, color, messageHTML = '' }: InfoMessage) => {
  const { t } = useLocalization();
  const { background, text } = getButtonColor(color);

  return (
    <Accordion
      iconStyle={{ tintColor: text }}
      style={{ backgroundColor: background, borderColor: background }}
      title={title || t('insurances.info_message')}
      titleStyle={{ color: text }}
    >
      <HtmlText baseStyle={{ color: text }} source={{ html: messageHTML }} />
    </Accordion>
  );
};
