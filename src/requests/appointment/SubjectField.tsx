import { openOnTop } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import { PickerField } from '@/ui/pickers/PickerField';

const NONE = '-';

const subjects = {
  insurance: {
    title: 'common.chooseYourInsurance',
    choose: () => openOnTop(Screens.insuranceSelect, { onSelectActionType: 'callMeBack' }),
  },
  accident: { title: 'common.chooseYourAccident', choose: () => openOnTop(Screens.accidentSelect) },
} as const;

interface Props {
  id: keyof typeof subjects;
  /** Number of the policy or claim. */
  value?: string;
  onClear: () => void;
}

/** The list of policies or claims stores the choice itself. This field can only clear it. */
export const SubjectField = ({ id, value, onClear }: Props) => {
  const { t } = useLocalization();
  const { title, choose } = subjects[id];

  if (!value)
    return <PickerField icon={Images.ic_arrow_down} onPress={choose} title={t(title)} value={NONE} />;
  return (
    <CustomPicker
      data={[NONE, value].map((option) => ({ label: option, value: option }))}
      onChange={(_id, option) => option === NONE && onClear()}
      title={t(title)}
      value={value}
    />
  );
};
