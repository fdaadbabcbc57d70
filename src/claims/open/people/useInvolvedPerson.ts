import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { type InvolvedPersonData, InvolvedPersonRole } from '@/claims/models/involvedPerson';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import type { RootState } from '@/core/state';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { setOpenAccidentWitnessPeopleAction } from '../actions';
import { drivers } from './drivers';

/** Replaces the witness that was opened for editing, or appends a new one. */
const withWitness = (
  witnesses: InvolvedPersonData[],
  witness: InvolvedPersonData,
  opened?: InvolvedPersonData,
) =>
  opened && witnesses.includes(opened)
    ? witnesses.map((other) => (other === opened ? witness : other))
    : [...witnesses, witness];

/**
 * Saves or closes the form for a person. Closing a driver's form without saving clears the choice of the
 * driver, because a claim can't be sent with an unnamed one.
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

  const createSaveAction = (person: InvolvedPersonData) => {
    if (driver) return driver.setPerson(person);
    const witnesses = getState().openAccident.involvedPeople?.witnesses ?? [];
    return setOpenAccidentWitnessPeopleAction(withWitness(witnesses, person, involvedPerson));
  };

  return {
    close: () => closeOnce(),
    save: (person: InvolvedPersonData) => {
      isSaved.current = true;
      closeOnce(() => dispatch(createSaveAction(person)));
    },
  };
};
