import { getDriverRows } from '@/claims/models/summaryCards';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { SummaryCard } from '@/ui/flow/SummaryCard';
import { useTouchGuardOnChange } from '@/ui/press/TouchGuard';
import { colors } from '@/ui/theme';
import { ChoicePicker } from '../ChoicePicker';
import { DriverCodeIndicators } from '../models/choices';
import type { ClaimDraft } from '../models/claimDraft';
import { drivers } from './drivers';

interface Props {
  role: keyof typeof drivers;
  openAccident: ClaimDraft;
}

export const DriverFields = ({ role, openAccident }: Props) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { title, choices, part, setCode, setPerson } = drivers[role];
  const { code, personalData } = openAccident[part] ?? {};

  useTouchGuardOnChange(personalData);

  const openPerson = () =>
    navigateTo(Screens.openAccidentInvolvedPerson, { type: role, involvedPerson: personalData });

  const choose = (chosen: string) => {
    const isOther = chosen === DriverCodeIndicators.otherPerson;
    if (isOther && !personalData) openPerson();
    if (!isOther) dispatch(setPerson());
    dispatch(setCode(chosen));
  };

  const remove = () => {
    dispatch(setCode());
    dispatch(setPerson());
  };

  return (
    <>
      <ChoicePicker
        choices={choices}
        onChange={(_, chosen) => choose(chosen)}
        title={t(title)}
        value={code}
      />
      {personalData && (
        <SummaryCard
          backgroundColor={colors.white}
          deleteEnabled
          editEnabled
          onDeletePress={remove}
          onEditPress={openPerson}
          rows={getDriverRows(personalData)}
        />
      )}
    </>
  );
};
