/*
 * Turns one field descriptor into the matching input and passes what the customer enters back to
 * the form. The field type selects the branch. Texts, choices, ticks, days and times go to
 * `onFieldValueChange` under the id of the field, while attachments go to the upload session under
 * their place. Some branches show what the form holds in `values`, others the `value` of the
 * descriptor. Download buttons, labels and boxes enter nothing.
 */
import { StyleSheet, View } from 'react-native';
import { createPickerItemsFromLabels } from '@/core/formatters/pickerItems';
import { useLocalization } from '@/core/texts/useLocalization';
import { AttachedFiles } from '@/requests/uploads/AttachedFiles';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { MediaPickers } from '@/ui/media/MediaPickers';
import { CalendarPicker } from '@/ui/pickers/CalendarPicker';
import { CustomPicker, PickerValueType } from '@/ui/pickers/CustomPicker';
import { useCurrentDay } from '@/ui/pickers/useCurrentDay';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { DateTimePickerField } from './DateTimePickerField';
import { errorTexts, type FieldDescriptor, type FieldInputType, isValid } from './fields';
import { InfoBox } from './InfoBox';
import type { ChangeForm } from './useChangeForm';
import { isTicked, readChoices } from './values';

interface Props<Id extends string, Place extends string> {
  field: FieldDescriptor<Id, Place>;
  form: ChangeForm<Id, Place>;
}

/**
 * Input types whose text is typed in capitals throughout, instead of a capital for each word.
 */
const codes: readonly FieldInputType[] = ['FISCAL_CODE_OR_VAR', 'IBAN'];

export const RequestFormField = <Id extends string, Place extends string>({
  field,
  form,
}: Props<Id, Place>) => {
  const { t } = useLocalization();
  const { values, upload, onFieldValueChange, onFieldValueError } = form;
  const { isTabletView } = useFluidLayout();
  // Hooks must run in the same order on each render, so this one is called for the other field
  // types too, with undefined.
  const currentDay = useCurrentDay(field.fieldType === 'calendar' ? field.value : undefined);

  switch (field.fieldType) {
    case 'inputField': {
      // A field without a type counts as TEXT, as it does in `isValid`. TEXT has no entry in
      // `errorTexts` to translate, so the input gets no error message.
      const type = field.type ?? 'TEXT';
      const errorText = errorTexts[type];
      // Fields of one line take names, places and codes.
      const capitals = codes.includes(type) ? 'characters' : 'words';
      return (
        <CustomInput
          autoCapitalize={field.multiline ? undefined : capitals}
          errorMessage={errorText && t(errorText)}
          height={field.multiline ? 120 : undefined}
          id={field.id}
          multiline={field.multiline}
          numberOfLines={field.multiline ? 10 : undefined}
          onChangeText={(id, text) => {
            // The value is stored first, whether it is valid or not. A half-typed price such as
            // "12." therefore stays in the form, and only its error state depends on the check
            // below.
            onFieldValueChange(id, text);
            // Clear the error while typing: the input may be hidden by another answer before it blurs.
            if (text && isValid(field, text)) onFieldValueError(id, true);
          }}
          onErrorText={field.allowInvalid ? undefined : onFieldValueError}
          placeholder={field.placeholder}
          textStyle={field.multiline && styles.area}
          title={field.title}
          type={field.type}
          value={field.value}
        />
      );
    }
    // A single choice shows the descriptor's `value`, whereas multiple choices are read back from
    // the one string that the form stores for them. Both props are passed, and `type` tells the
    // picker which mode it is in.
    case 'picker':
      return (
        <CustomPicker
          data={createPickerItemsFromLabels(field.options)}
          id={field.id}
          numberOfLines={0}
          onChange={onFieldValueChange}
          title={field.title}
          type={field.isMulti ? PickerValueType.multi : PickerValueType.single}
          value={field.value}
          values={readChoices(values[field.id])}
        />
      );
    // Form values are strings, so a tick is stored as '1' and its removal as '0'. Inside `onPress`
    // the name `isTicked` is the new state as a boolean; in `status` it is the imported function
    // that reads the stored string.
    case 'checkbox':
      return (
        <Checkbox
          description={field.description}
          background="light"
          onPress={(isTicked) => onFieldValueChange(field.id, isTicked ? '1' : '0')}
          rounded
          status={isTicked(values[field.id])}
        />
      );
    // The id that the calendar hands back is ignored in favour of the field's own. The day shown
    // comes from `useCurrentDay` above, not directly from `values`.
    case 'calendar':
      return (
        <CalendarPicker
          currentDay={currentDay}
          dateTitle={field.dateTitle ?? t('common.pickDate')}
          id={field.id}
          onSelected={(_, day) => onFieldValueChange(field.id, day)}
          startToday
        />
      );
    // `values` is read here because the descriptor of a time field has no `value`. `day` has to
    // follow the date chosen elsewhere in the form, since the earliest time depends on it.
    case 'dateTimePicker':
      return (
        <DateTimePickerField
          day={field.day}
          id={field.id}
          onChangeValue={onFieldValueChange}
          value={values[field.id]}
        />
      );
    // The id is a place for files here, not the key of a form value. Nothing is written to
    // `values`, so whether such a field is filled in must be asked of `upload`.
    case 'uploadAttachments':
      return (
        <View style={styles.attachments}>
          <MediaPickers
            onReceiveDocument={(document) => upload.addFile(document, field.id)}
            title={field.title}
          />
          <AttachedFiles field={field.id} upload={upload} />
        </View>
      );
    case 'downloadDocument':
      return (
        <CustomButton
          buttonStyle={styles.download}
          onPress={field.onPress}
          rightIcon={Images.ic_download}
          rightIconStyle={styles.icon}
          textStyle={[styles.downloadTitle, isTabletView && styles.largerTitle]}
          title={field.title}
        />
      );
    case 'label':
      return <Text style={styles.label}>{field.title}</Text>;
    case 'box':
      return <InfoBox description={field.description} note={field.note} title={field.title} />;
  }
};

const styles = StyleSheet.create({
  area: { fontFamily: fonts.regular, fontSize: fonts.h6Size },
  attachments: { rowGap: 8 },
  download: { backgroundColor: colors.bk2 },
  downloadTitle: { color: colors.blue_web, fontSize: fonts.h6Size, textAlign: 'left' },
  largerTitle: { fontSize: fonts.h3Size },
  icon: { tintColor: colors.blue_web },
  label: { color: colors.bk5, fontFamily: fonts.regular, fontSize: fonts.defaultSize },
});
