import type { InvolvedPersonData } from '@/claims/models/involvedPerson';
import { getDriverRows } from '@/claims/models/summaryCards';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { SummaryCard } from '@/ui/flow/SummaryCard';
import { useSettlingWith } from '@/ui/press/Settling';
import { colors } from '@/ui/theme';
import { ChoicePicker } from '../ChoicePicker';
import { type Choice, DriverCodeIndicators } from '../models/choices';
import { drivers } from '../people/drivers';

interface Props<Code extends string> {
  role: keyof typeof drivers;
  title: string;
  choices: Choice<Code>[];
  driver?: { code?: Code; personalData?: InvolvedPersonData };
  setCode: (code?: Code) => { type: string };
}

/** Who drove one of the vehicles. Somebody else than the choices name has a card of his own. */
export const DriverFields = <Code extends string>({
  role,
  title,
  choices,
  driver = {},
  setCode,
}: Props<Code>) => {
  const { code, personalData } = driver;
  const dispatch = useAppDispatch();
  const { setPerson } = drivers[role];

  useSettlingWith(personalData);

  const openPerson = () =>
    navigateTo(Screens.openAccidentInvolvedPerson, { type: role, involvedPerson: personalData });

  const choose = (chosen: Code) => {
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
      <ChoicePicker choices={choices} onChange={(_, chosen) => choose(chosen)} title={title} value={code} />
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
