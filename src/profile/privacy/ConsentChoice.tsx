import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { CheckRow } from '@/ui/blocks/CheckRow';

const words = {
  processing: ['profile.privacy_check_processing_enabled', 'profile.privacy_check_processing_denied'],
  documents: ['profile.editCCE.edit_cce_yes_checkbox_label', 'profile.editCCE.edit_cce_no_checkbox_label'],
  /** For consents whose caption already says what they are about. */
  plain: ['common.yes', 'common.no'],
} as const;

interface Props {
  /** Undefined until the customer has answered. */
  isGiven?: boolean;
  answers?: keyof typeof words;
  /** Screen reader hint for each answer, for screens with several consents. */
  subject?: string;
  onChange: (isGiven: boolean) => void;
}

/** Checkboxes side by side for giving and denying a consent. */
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
