import { useState } from 'react';
import { InvolvedPersonRole, Nominatives, SIMPLE_PERSONAL_DATA } from '@/claims/models/involvedPerson';
import type { RouteProps } from '@/core/navigation/routeParams';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { LargeFieldsContext } from '@/ui/inputs/fieldTextStyles';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { FormPage } from '@/ui/layout/FormPage';
import { colors, fonts } from '@/ui/theme';
import { isPersonSet, personFields, type PersonTexts } from './personFields';
import { useInvolvedPerson } from './useInvolvedPerson';

const titles: Record<InvolvedPersonRole, TextKey> = {
  [InvolvedPersonRole.driver]: 'openAccident.involved_people_driver',
  [InvolvedPersonRole.counterpart]: 'openAccident.involved_people_counterpart',
  [InvolvedPersonRole.witness]: 'openAccident.involved_people_witness',
};

/** Form for one person. Its data is stored in the claim only when the customer saves it. */
export const OpenAccidentInvolvedPerson = ({ route }: RouteProps<'OpenAccidentInvolvedPerson'>) => {
  const { type, involvedPerson = {} } = route.params;
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const { close, save } = useInvolvedPerson(route);
  const [person, setPerson] = useState<PersonTexts>(involvedPerson);
  const isSet = isPersonSet(person);

  return (
    <FormPage
      footer={
        <CustomButton
          buttonStyle={{ backgroundColor: colors.blue_web }}
          disabled={!isSet}
          onPress={() =>
            isSet && save({ ...person, type: SIMPLE_PERSONAL_DATA, nominative: Nominatives.physical })
          }
          textStyle={isTabletView && { fontSize: fonts.h3Size }}
          title={t('profile.shared.save')}
        />
      }
      onClose={close}
      title={t(titles[type])}
    >
      <LargeFieldsContext value={isTabletView}>
        {personFields.map(({ id, title, ...field }) => (
          <CustomInput
            {...field}
            id={id}
            key={id}
            onChangeText={(_, text) => setPerson((known) => ({ ...known, [id]: text || undefined }))}
            title={t(title)}
            value={person[id]}
          />
        ))}
      </LargeFieldsContext>
    </FormPage>
  );
};
