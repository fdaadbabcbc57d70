import type { ComponentProps } from 'react';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import type { Choice } from './models/choices';

interface Props<Id extends string, Value extends string> extends Pick<
  ComponentProps<typeof CustomPicker<Id, Value>>,
  'id' | 'title' | 'value' | 'onChange'
> {
  choices: Choice<Value>[];
}

/** Picker for codes of the claims service. */
export const ChoicePicker = <Id extends string, Value extends string>({
  choices,
  ...field
}: Props<Id, Value>) => {
  const { t } = useLocalization();
  return (
    <CustomPicker
      {...field}
      data={choices.map(({ label, value }) => ({ label: t(label), value }))}
      numberOfLines={2}
    />
  );
};
