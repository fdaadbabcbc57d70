/*
 * Gives a screen the type of biometrics for the automatic login, a matching image, and functions
 * to read and remove the credentials. The type is looked up again at each focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { Biometry } from '@/platform/secureStorage';
import { Images } from '@/ui/images';
import { BiometricsFacade, hasBiometryChanged } from './biometricsFacade';

/** `biometryType` is set only while credentials are stored. */
export const useBiometrics = () => {
  // Passed as an initialiser, so later renders keep the same facade and the focus callback stays
  // stable.
  const [facade] = useState(BiometricsFacade.build);
  const [biometryType, setBiometryType] = useState<Biometry>();

  // Another screen may have removed the credentials meanwhile.
  useFocusEffect(
    useCallback(() => {
      const findType = async () =>
        setBiometryType((await facade.hasStoredBiometrics()) ? await facade.getType() : undefined);
      findType().catch(() => {});
    }, [facade]),
  );

  const readBiometrics = async () => {
    try {
      return await facade.readCredentials();
    } catch (error) {
      // The facade has already removed its flag in this case; after other errors the type stays.
      if (hasBiometryChanged(error)) setBiometryType(undefined);
      return undefined;
    }
  };

  return {
    biometryType,
    biometryImage: biometryType === 'FaceID' || biometryType === 'Face' ? Images.faceId : Images.fingerPrint,
    readBiometrics,
    resetBiometrics: facade.removeCredentials,
  };
};
