import type { UserModel } from '@/access/models/user';
import { saveValues } from '@/core/configuration/native';
import { WellnessModel } from './wellnessModel';

/** Saves the data that is sent along with the steps. Resolves to whether it was saved. */
export const storeWellnessInfo = (user: UserModel, clientCode: string) =>
  saveValues(WellnessModel.savedData, JSON.stringify(WellnessModel.getWellnessInfo(user, clientCode))).then(
    () => true,
    () => false,
  );
