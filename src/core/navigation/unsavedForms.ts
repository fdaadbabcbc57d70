import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { findRoutes, getRoutesClosedBy } from './navigator';
import type { ScreenName } from './screens';

const forms = new Set<string>();

const isForm = ({ key = '' }) => forms.has(key);

/** Whether a form that asks before what was entered in it is lost goes when the customer is led to this screen. */
export const closesUnsavedForm = (name?: ScreenName) => getRoutesClosedBy(name).some(isForm);

/** Whether one of these screens is open and such a form. */
export const isFormOpen = (...names: ScreenName[]) => findRoutes(...names).some(isForm);

/** What has been sent isn't lost any more, though its form may stay open beneath the thanks. */
export const markFormSubmitted = (key = '') => forms.delete(key);

export const useUnsavedForm = () => {
  const key = useContext(NavigationRouteContext)?.key;

  useEffect(() => {
    if (!key) return;
    forms.add(key);
    return () => void forms.delete(key);
  }, [key]);
};
