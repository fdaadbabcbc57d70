import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { CheckRow } from '@/ui/blocks/CheckRow';

const words = {
  processing: ['profile.privacy_check_processing_enabled', 'profile.privacy_check_processing_denied'],
  documents: ['profile.editCCE.edit_cce_yes_checkbox_label', 'profile.editCCE.edit_cce_no_checkbox_label'],
  /** Where a caption says to what. */
  plain: ['common.yes', 'common.no'],
} as const;

interface Props {
  /** Nothing while the customer has not been asked. */
  isGiven?: boolean;
  answers?: keyof typeof words;
  /** Read out after each answer, where a screen asks for several consents. */
  subject?: string;
  onChange: (isGiven: boolean) => void;
}

/** Consent given or denied, side by side. */
export const ConsentChoice = ({ isGiven, answers = 'processing', subject, onChange }: Props) => {
  const { t } = useLocalization();
  const [yes, no] = words[answers];

  return (
    <View style={styles.row}>
      {[true, false].map((answer) => (
        <View key={String(answer)} style={styles.answer}>
          <CheckRow
            accessibilityHint={subject}
            description={t(answer ? yes : no)}
            id={answer}
            isChecked={isGiven === answer}
            onPress={onChange}
          />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 16 },
  answer: { flex: 1 },
});
