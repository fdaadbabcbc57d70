import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { CheckRow } from '@/ui/blocks/CheckRow';

interface Props {
  /** Nothing while the customer has not been asked. */
  isGiven?: boolean;
  /** Answers with a plain yes or no, where a caption says to what. */
  isShort?: boolean;
  onChange: (isGiven: boolean) => void;
}

/** Consent given or denied, side by side. */
export const ConsentChoice = ({ isGiven, isShort = false, onChange }: Props) => {
  const { t } = useLocalization();
  const yes = t(isShort ? 'common.yes' : 'profile.privacy_check_processing_enabled');
  const no = t(isShort ? 'common.no' : 'profile.privacy_check_processing_denied');

  return (
    <View style={styles.row}>
      <View style={styles.answer}>
        <CheckRow description={yes} id={true} isChecked={isGiven === true} onPress={onChange} />
      </View>
      <View style={styles.answer}>
        <CheckRow description={no} id={false} isChecked={isGiven === false} onPress={onChange} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 16 },
  answer: { flex: 1 },
});
