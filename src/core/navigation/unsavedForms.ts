import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { findRoutes, getRoutesClosedBy } from './navigator';
import type { ScreenName } from './screens';

const forms = new Set<string>();

const isForm = ({ key = '' }) => forms.has(key);

/** Whether navigating to this screen would close a form that asks before it discards its input. */
export const closesUnsavedForm = (name?: ScreenName) => getRoutesClosedBy(name).some(isForm);

/** Whether one of these screens is open and would ask before it discards its input. */
export const isFormOpen = (...names: ScreenName[]) => findRoutes(...names).some(isForm);

/**
 * Call it after a successful submit: the form may stay open under the success modal, but has nothing left to
 * lose.
 */
export const markFormSubmitted = (key = '') => forms.delete(key);

/** Registers this screen as a form that links and notifications may close only after a confirmation. */
export const useUnsavedForm = (isUnsaved = true) => {
  const key = useContext(NavigationRouteContext)?.key;

  useEffect(() => {
    if (!key || !isUnsaved) return;
    forms.add(key);
    return () => void forms.delete(key);
  }, [key, isUnsaved]);
};
