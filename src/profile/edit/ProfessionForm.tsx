import { useState } from 'react';
import { editUserProfileLoadingAction } from '@/access/actions/profile';
import { CustomerFallback } from '@/access/customer/CustomerFallback';
import { useCurrentCustomer } from '@/access/customer/useCurrentCustomer';
import { useRetryOnOpen } from '@/access/loads/useRetryLoads';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { ErrorCard } from '@/ui/loading/ErrorCard';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import { EditForm, type EditRoute } from './EditForm';
import { getProfessionsOf, NO_PROFESSION } from './professions';

interface Props {
  route: EditRoute;
  /** Titles of the two pickers: companies have a sector instead of a profession. */
  titles: { condition: string; profession: string };
}

export const ProfessionForm = ({ route, titles }: Props) => {
  const dispatch = useAppDispatch();
  const closeOnce = useCloseOnce(route.key);
  const user = useCurrentCustomer();
  const lists = useAppSelector(({ auth }) => auth.professions);
  const { hasFailed, retry } = useRetryOnOpen('professions', 'businessSectors');
  const stored = {
    CodCondizioneProfessionale: user?.professionalConditionCode,
    IdProfessioneStandard: String(user?.standarProfessionId || NO_PROFESSION),
  };
  const [changes, setChanges] = useState<Partial<typeof stored>>({});
  const job = { ...stored, ...changes };
  const conditions = lists?.condition ?? [];
  const professions = getProfessionsOf(job.CodCondizioneProfessionale, lists);

  const chooseCondition = (_: string, condition: string) => {
    const [first] = getProfessionsOf(condition, lists);
    setChanges({
      CodCondizioneProfessionale: condition,
      IdProfessioneStandard: first?.value ?? NO_PROFESSION,
    });
  };

  return (
    <EditForm
      // Without the loaded record, saving would erase the profession.
      canSave={user !== undefined}
      isChanged={Object.keys(changes).length > 0}
      onSave={() => closeOnce(() => dispatch(editUserProfileLoadingAction(job)))}
      route={route}
    >
      {!user && <CustomerFallback />}
      {user && hasFailed && <ErrorCard onPress={retry} />}
      {user && !hasFailed && (
        <>
          <CustomPicker
            data={conditions}
            disabled={conditions.length === 0}
            id="CodCondizioneProfessionale"
            numberOfLines={0}
            onChange={chooseCondition}
            title={titles.condition}
            value={job.CodCondizioneProfessionale}
          />
          <CustomPicker
            data={professions}
            disabled={professions.length === 0}
            id="IdProfessioneStandard"
            numberOfLines={0}
            onChange={(id, profession) => setChanges((last) => ({ ...last, [id]: profession }))}
            title={titles.profession}
            value={job.IdProfessioneStandard}
          />
        </>
      )}
    </EditForm>
  );
};
