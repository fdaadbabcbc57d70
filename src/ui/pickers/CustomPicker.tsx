/*
 * Shows a field that opens a sheet with rows, from which one or several values are picked. In
 * single mode, a press on a row closes the sheet, then reports and stores the value. In multi
 * mode, presses only change the ticks, and the button reports them together. While the sheet is
 * closed, the ticks follow `values`, so a caller in multi mode has to pass the reported values
 * back. Single mode also works without a `value`, on local state.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { pickerRole } from '@/platform/accessibility/pickerRole';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { colors, getView } from '@/ui/theme';
import { BottomSheet } from './BottomSheet';
import { PickerField, type PickerFieldStyles } from './PickerField';
import { PickerRow } from './PickerRow';
import { formatValue, formatValues, type PickerItem, type PickerValue, PickerValueType } from './pickerValue';
import { useMultiChoice, useSingleChoice } from './usePickerChoice';

export { PickerValueType };

interface Props<Id extends string, Value extends PickerValue> extends PickerFieldStyles {
  id?: Id;
  type?: PickerValueType;
  /**
   * The values also serve as keys of the rows, converted to strings, so they have to differ even
   * as strings: 1 and "1" would clash.
   */
  data: readonly PickerItem<Value>[];
  /** Selected value in single mode. */
  value?: Value;
  /** Selected values in multi mode. */
  values?: readonly Value[];
  title?: string;
  disabled?: boolean;
  /** Lines of the value in the field; 0 means no limit. */
  numberOfLines?: number;
  /** Called with the value; in multi mode on "Conferma", with the ticked values joined by ",". */
  onChange?: (id: Id, value: Value) => void;
}

const { spacingBig, spacingSmall } = getView();

export const CustomPicker = <Id extends string, Value extends PickerValue>({
  id = 'picker' as Id,
  type = PickerValueType.single,
  data,
  value,
  values = [],
  title = '',
  disabled = false,
  onChange,
  ...fieldStyles
}: Props<Id, Value>) => {
  const { t } = useLocalization();
  const [isOpen, setIsOpen] = useState(false);
  // A given `value` wins: if the caller keeps passing the old one after `onChange`, it replaces
  // the picked one in the next render.
  const [chosen, setChosen] = useSingleChoice(value);
  // The default for `values` is a new array in each render. The hook compares the contents,
  // otherwise this would cause endless renders.
  const [ticked, toggle] = useMultiChoice(values, isOpen);
  const isMulti = type === PickerValueType.multi;
  // Multi mode shows the values themselves and not their labels: ["b", "a"] gives "b (+1)".
  const shown = isMulti ? formatValues(ticked) : formatValue(data, chosen);
  const close = () => setIsOpen(false);

  // Also runs for the row that is already active, so `onChange` can report an unchanged value.
  const choose = (item: PickerItem<Value>) => {
    close();
    onChange?.(id, item.value);
    setChosen(item.value);
  };

  // `ticked` belongs to the current render, so closing first doesn't reset it before it is joined.
  // The result is a string even for numbers: [1, 2] is reported as "1,2", and no ticks as "".
  const confirm = () => {
    close();
    onChange?.(id, ticked.join(',') as Value);
  };

  // `fieldStyles` also carries `numberOfLines` to the field. The button stays enabled after the
  // last of the given `values` is unticked, so that a selection can be emptied.
  return (
    <>
      <PickerField
        {...fieldStyles}
        accessibilityRole={pickerRole}
        disabled={disabled}
        icon={Images.ic_arrow_down}
        isOpen={isOpen}
        onPress={() => setIsOpen(true)}
        title={title}
        value={shown}
      />
      <BottomSheet isVisible={isOpen} onClose={close}>
        <View style={styles.box}>
          <FlatList
            ItemSeparatorComponent={Separator}
            bounces={false}
            contentContainerStyle={styles.rows}
            data={data}
            initialNumToRender={20}
            keyExtractor={(item, index) => String(item.value ?? index)}
            renderItem={({ item }) => (
              <PickerRow
                isActive={isMulti ? ticked.includes(item.value) : item.label === shown}
                label={item.label}
                onPress={() => (isMulti ? toggle(item.value) : choose(item))}
              />
            )}
            style={styles.list}
          />
          {isMulti && (
            <CustomButton
              disabled={values.length === 0 && ticked.length === 0}
              onPress={confirm}
              title={t('common.buttons.confirm')}
              touchAreaStyle={styles.confirm}
            />
          )}
        </View>
      </BottomSheet>
    </>
  );
};

const Separator = () => <View style={styles.separator} />;

/**
 * The box can shrink and the list doesn't grow: a short list leaves no empty space, a long one
 * scrolls above the button.
 */
const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 600,
    paddingHorizontal: spacingSmall,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  list: { flexGrow: 0 },
  // On the rows and not on the box, so that a long list visibly continues below the edge.
  rows: { paddingVertical: spacingBig },
  separator: { height: 1, marginHorizontal: spacingSmall, backgroundColor: colors.bk2 },
  confirm: { marginBottom: spacingBig, marginHorizontal: spacingSmall },
});
