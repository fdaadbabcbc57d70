import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomInput, InputType } from '@/ui/inputs/CustomInput';
import { savePhoneNumberInput, savePhonePrefixInput } from '../actions/secondFactor';
import { getMfaPhoneNumberState } from '../selectors';

/** Both screens that take a phone number show the same two values. */
export const PhoneFields = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { number, prefix } = useAppSelector(getMfaPhoneNumberState).dataToSend;

  return (
    <View style={styles.row}>
      <View style={styles.prefix}>
        <CustomInput
          id="phonePrefix"
          nativeOnChangeText={(text) => dispatch(savePhonePrefixInput(text))}
          style={styles.narrow}
          title={t('auth.mfa.prefix')}
          value={prefix}
        />
      </View>
      <View style={styles.number}>
        <CustomInput
          id="phoneNumber"
          nativeOnChangeText={(text) => dispatch(savePhoneNumberInput(text))}
          title={t('auth.mfa.telephone_number')}
          type={InputType.MOBILE}
          value={number}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  // Large letters break one title only: the values stay on one line.
  row: { flexDirection: 'row', alignItems: 'flex-end', columnGap: 8 },
  prefix: { flex: 3, minWidth: 96 },
  narrow: { paddingHorizontal: 8 },
  number: { flex: 7 },
});
