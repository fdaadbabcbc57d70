import { device } from '../device';
import { type HealthAccess, preview } from '../preview';
import { showAlert } from '../window/alert';
import type { HealthStore, Workout } from './healthStore';

export type { HealthStore, Workout };

/** Simulates the phone's permission page, from which the customer returns to the app. */
const changeAccess = () =>
  new Promise<void>((resolve) => {
    const comeBackWith = (access: HealthAccess) => () => {
      preview.health.access = access;
      document.dispatchEvent(new Event('visibilitychange'));
      resolve();
    };
    showAlert('Dati di salute', 'Sul telefono si aprono qui i permessi per i dati di salute.', [
      { text: 'Consenti', onPress: comeBackWith('granted') },
      { text: 'Nega', onPress: comeBackWith('refused') },
    ]);
  });

/** Set by the preview's address, as in `/?health=refused` or `/?steps=7000`. */
export const healthStore: HealthStore = {
  isAvailable: async () => preview.health.access !== 'missing',
  authorize: async () => {
    const { access } = preview.health;
    if (access === 'refused' && device.os === 'android') throw new Error('The customer gives no access.');
    return access === 'granted';
  },
  readSteps: async () => [preview.health.steps],
  readWorkouts: async () => [],
  openSettings: changeAccess,
};
