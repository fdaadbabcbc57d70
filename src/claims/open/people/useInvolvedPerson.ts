import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { type InvolvedPersonData, InvolvedPersonRole } from '@/claims/models/involvedPerson';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import type { RootState } from '@/core/state';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { setOpenAccidentWitnessPeopleAction } from '../actions';
import { drivers } from './drivers';

/** Puts the witness in the place of the one who was opened, or after the others. */
const withWitness = (
  known: InvolvedPersonData[],
  witness: InvolvedPersonData,
  opened?: InvolvedPersonData,
) =>
  opened && known.includes(opened)
    ? known.map((other) => (other === opened ? witness : other))
    : [...known, witness];

/**
 * The ways out of the form. Whoever leaves a driver's form without saving, in whichever way, has chosen no driver: a
 * claim can't be sent with one who has no name.
 */
export const useInvolvedPerson = ({ key, params }: RouteProps<'OpenAccidentInvolvedPerson'>['route']) => {
  const { type, involvedPerson } = params;
  const { dispatch, getState } = useStore<RootState>();
  const [claim] = useState(() => getState().openAccident.screen);
  const isSaved = useRef(false);
  const closeOnce = useCloseOnce(key);
  const driver = type === InvolvedPersonRole.witness ? undefined : drivers[type];

  useOnScreenRemoved(() => {
    const isSameClaim = getState().openAccident.screen === claim;
    if (driver && isSameClaim && !isSaved.current) dispatch(driver.setCode());
  });

  const keep = (person: InvolvedPersonData) => {
    if (driver) return driver.setPerson(person);
    const witnesses = getState().openAccident.involvedPeople?.witnesses ?? [];
    return setOpenAccidentWitnessPeopleAction(withWitness(witnesses, person, involvedPerson));
  };

  return {
    close: () => closeOnce(),
    save: (person: InvolvedPersonData) => {
      isSaved.current = true;
      closeOnce(() => dispatch(keep(person)));
    },
  };
};
