import type { UserModel } from '@/access/models/user';
import { saveValues } from '@/core/configuration/native';
import { WellnessModel } from './wellnessModel';

/** Keeps on the phone whose steps it sends. Resolves to whether it could. */
export const storeWellnessInfo = (user: UserModel, clientCode: string) =>
  saveValues(WellnessModel.savedData, JSON.stringify(WellnessModel.getWellnessInfo(user, clientCode))).then(
    () => true,
    () => false,
  );
