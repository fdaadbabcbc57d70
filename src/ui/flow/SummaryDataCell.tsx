/*
 * Combines `SummaryBlock` and `SummaryCardInfo` to show one answer with a button to modify it.
 * `title` is used three times: as heading, as the button's label and within its hint.
 */
import { StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { colors, fonts } from '@/ui/theme';
import { SummaryBlock } from './SummaryBlock';
import { SummaryCardInfo } from './SummaryCardInfo';

interface Props {
  title: string;
  cardTitle?: string;
  /**
   * Without it no button appears, since `SummaryCardInfo` needs both an icon and a handler.
   */
  onIconPress?: () => void;
}

/** A single answer under its heading. */
export const SummaryDataCell = ({ title, cardTitle, onIconPress }: Props) => {
  const { t } = useLocalization();

  return (
    <SummaryBlock title={title}>
      <SummaryCardInfo
        accessibilityHint={joinHint(t('accessibility.to_modify'), title)}
        accessibilityLabel={title}
        icon={Images.ic_modify}
        onIconPress={onIconPress}
        title={cardTitle}
        titleStyle={styles.answer}
      />
    </SummaryBlock>
  );
};

/**
 * The answer is passed as the title of the card, so this style has to replace the grey that titles
 * get by default.
 */
const styles = StyleSheet.create({ answer: { color: colors.ultraDarkGray, fontFamily: fonts.bold } });
