import { useState } from 'react';
import { useBiometrics } from '@/access/biometrics/useBiometrics';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';

/** The automatic login of a customer who had it when the screen opened; `biometry` names its kind. */
export const useBiometricSwitch = () => {
  const { biometryType, resetBiometrics } = useBiometrics();
  const [found, setFound] = useState(biometryType);
  const [isActive, setIsActive] = useState(true);
  // Once it is switched off there is no kind any more, and yet it can be switched on again.
  if (biometryType && !found) setFound(biometryType);

  const onSwitchPressed = (isWanted: boolean) => {
    setIsActive(isWanted);
    if (isWanted) navigateTo(Screens.loginField);
    // Credentials that the phone still has would still sign the customer in.
    else resetBiometrics().catch(() => setIsActive(true));
  };

  return { biometry: found && nameOf(found), isActive, onSwitchPressed };
};

const nameOf = (type: string) => ({ FaceID: 'Face ID', TouchID: 'Touch ID' })[type] ?? 'Biometria';
