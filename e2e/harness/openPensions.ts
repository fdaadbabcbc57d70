import { signInToLusenta } from './signInToLusenta';
import type { WalkFixtures } from './walk';

/** Signs in a customer with pensions and opens the list of savings. */
export const openPensions = async (walked: WalkFixtures, company: 'corvena' | 'lusenta' = 'corvena') => {
  const link = 'cvn://main/polizza/2';
  if (company === 'lusenta') {
    await walked.app.open({ link, company: '3' });
    await signInToLusenta(walked, 'paolo.gatti@example.it');
  } else {
    await walked.app.open({ link });
    await walked.app.signIn('lucia.ferraro@example.it');
  }
};
