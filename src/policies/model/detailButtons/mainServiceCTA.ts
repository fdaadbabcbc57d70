import type { TextKey } from '@/core/texts/textKey';
import type { InsuranceManagerButton } from './managerButton';

/** What matters most for a kind of policy. */
export interface MainServiceCTA extends Pick<
  InsuranceManagerButton,
  'type' | 'requestCode' | 'remoteConfiguration'
> {
  label: TextKey;
  icon: InsuranceManagerButton['activeImage'];
}
