import { useState } from 'react';
import { useBiometrics } from '@/access/biometrics/useBiometrics';
import { isOpen, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';

/**
 * Switch for the automatic login, if it was on when the screen opened. `biometry` is its name, such as "Face
 * ID".
 */
export const useBiometricSwitch = () => {
  const { biometryType, resetBiometrics } = useBiometrics();
  const [found, setFound] = useState(biometryType);
  const [isActive, setIsActive] = useState(true);
  // `biometryType` is undefined once the login is switched off, but the switch must stay visible.
  if (biometryType && !found) setFound(biometryType);

  const onSwitchPressed = (isWanted: boolean) => {
    // Ignores the second tap of a double tap, which arrives before the new screen is rendered.
    if (isOpen(Screens.loginField)) return;
    setIsActive(isWanted);
    if (isWanted) navigateTo(Screens.loginField);
    // If removing the credentials fails, the automatic login still works: show the switch as on.
    else resetBiometrics().catch(() => setIsActive(true));
  };

  return { biometry: found && nameOf(found), isActive, onSwitchPressed };
};

const nameOf = (type: string) => ({ FaceID: 'Face ID', TouchID: 'Touch ID' })[type] ?? 'Biometria';
