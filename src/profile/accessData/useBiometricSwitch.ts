import { useState } from 'react';
import { useBiometrics } from '@/access/biometrics/useBiometrics';
import { isOpen, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';

/** The automatic login of a customer who had it when the screen opened; `biometry` names its kind. */
export const useBiometricSwitch = () => {
  const { biometryType, resetBiometrics } = useBiometrics();
  const [found, setFound] = useState(biometryType);
  const [isActive, setIsActive] = useState(true);
  // Once it is switched off there is no kind any more, and yet it can be switched on again.
  if (biometryType && !found) setFound(biometryType);

  const onSwitchPressed = (isWanted: boolean) => {
    // The second tap of a quick pair comes before the phone has drawn the screen that the first one opened.
    if (isOpen(Screens.loginField)) return;
    setIsActive(isWanted);
    if (isWanted) navigateTo(Screens.loginField);
    // Credentials that the phone still has would still sign the customer in.
    else resetBiometrics().catch(() => setIsActive(true));
  };

  return { biometry: found && nameOf(found), isActive, onSwitchPressed };
};

const nameOf = (type: string) => ({ FaceID: 'Face ID', TouchID: 'Touch ID' })[type] ?? 'Biometria';
