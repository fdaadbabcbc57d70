/*
 * Shows the selected year in a field and lets the customer change it in a modal. The parent owns
 * the year: it comes in as `value` and a new one goes out through `onChange`. The state kept here
 * is whether the modal is open, and the field and the modal share it.
 */
import { useState } from 'react';
import { pickerRole } from '@/platform/accessibility/pickerRole';
import { Images } from '@/ui/images';
import { PickerField } from '@/ui/pickers/PickerField';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { MaxFontScaleContext } from '@/ui/text/Text';
import { YearSelectionModal } from './YearSelectionModal';

interface Props {
  title: string;
  /** 0 if no year is selected. */
  value: number;
  data: readonly number[];
  onChange: (year: number) => void;
}

export const YearPicker = ({ title, value, data, onChange }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  return (
    <MaxFontScaleContext value={maxTitleFontScale}>
      <PickerField
        accessibilityRole={pickerRole}
        hasFixedValue
        icon={Images.ic_insurance_chart_calendar}
        isOpen={isOpen}
        onPress={() => setIsOpen(true)}
        title={title}
        value={value ? String(value) : ''}
      />
      <YearSelectionModal
        data={data}
        isVisible={isOpen}
        onClose={close}
        onYearSelected={(year) => {
          // Closes before reporting. A tap on the year that is already selected is reported too,
          // so `onChange` must accept an unchanged year.
          close();
          onChange(year);
        }}
        selectedYear={value}
        title="Seleziona anno"
      />
    </MaxFontScaleContext>
  );
};
