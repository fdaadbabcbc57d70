import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { listRoutesOver } from './navigator';
import type { ScreenName } from './screens';

const forms = new Set<string>();

/** Whether a form that asks before what was entered in it is lost goes when the customer is led to this screen. */
export const closesForm = (name?: ScreenName) => listRoutesOver(name).some(({ key = '' }) => forms.has(key));

/** What has been sent isn't lost any more, though its form may stay open beneath the thanks. */
export const forgetForm = (key = '') => forms.delete(key);

export const useOpenForm = () => {
  const key = useContext(NavigationRouteContext)?.key;

  useEffect(() => {
    if (!key) return;
    forms.add(key);
    return () => void forms.delete(key);
  }, [key]);
};
