import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomInput, InputType } from '@/ui/inputs/CustomInput';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { savePhoneNumberInput, savePhonePrefixInput } from '../actions/secondFactor';
import { getMfaPhoneNumberState } from '../selectors';

/** Prefix and number. Both screens that ask for a phone number share the values in the state. */
export const PhoneFields = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { number, prefix } = useAppSelector(getMfaPhoneNumberState).dataToSend;
  const { isFontScaling } = useFluidLayout();
  const look = isFontScaling && styles.narrow;

  return (
    <View style={styles.row}>
      <View style={styles.prefix}>
        <CustomInput
          id="phonePrefix"
          nativeOnChangeText={(text) => dispatch(savePhonePrefixInput(text))}
          style={look}
          title={t('auth.mfa.prefix')}
          value={prefix}
        />
      </View>
      <View style={styles.number}>
        <CustomInput
          id="phoneNumber"
          nativeOnChangeText={(text) => dispatch(savePhoneNumberInput(text))}
          style={look}
          title={t('auth.mfa.telephone_number')}
          type={InputType.MOBILE}
          value={number}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', columnGap: 8 },
  prefix: { flex: 3, minWidth: 90 },
  /** Leaves room for both titles on one line with large fonts. */
  narrow: { paddingHorizontal: 8 },
  number: { flex: 7 },
});
