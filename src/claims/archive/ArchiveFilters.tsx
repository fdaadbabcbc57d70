import { View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import { PickerField } from '@/ui/pickers/PickerField';
import { useFilterStyles } from '@/ui/pickers/useFilterStyles';
import { ALL } from './categories';
import type { useAccidentsArchive } from './useAccidentsArchive';

type Props = ReturnType<typeof useAccidentsArchive>['filters'];

export const ArchiveFilters = ({ category, categories, insurance, ...props }: Props) => {
  const { t } = useLocalization();
  const styles = useFilterStyles();
  const ofInsurance = { numberOfLines: 2, style: styles.field, title: t('profile.insurance_picker') };
  const allInsurances = { label: t('profile.all_insurances'), value: ALL };

  return (
    <View style={styles.row}>
      <CustomPicker
        data={[{ label: t('profile.all_categories'), value: ALL }, ...categories]}
        id="categoria"
        numberOfLines={2}
        onChange={(_id, value) => props.onChangeCategory(value)}
        style={styles.field}
        title={t('profile.category_picker')}
        value={category}
      />
      {insurance === undefined ? (
        <PickerField
          {...ofInsurance}
          icon={Images.ic_arrow_down}
          onPress={props.onSelectInsurancePress}
          value={allInsurances.label}
        />
      ) : (
        <CustomPicker
          {...ofInsurance}
          data={[allInsurances, { label: insurance, value: insurance }]}
          id="insurance"
          onChange={(_id, value) => value === ALL && props.onClearInsurance()}
          value={insurance}
        />
      )}
    </View>
  );
};
