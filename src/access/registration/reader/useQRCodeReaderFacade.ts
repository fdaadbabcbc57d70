import { useRef, useState } from 'react';
import { isOnTop, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { useCodeScanner } from '@/platform/permissions/codeScanner';
import { setRegistrationParams } from '../actions';
import { readPolicyNumber } from './readPolicyNumber';

/**
 * The camera reports the same code many times a second: accept one code only, and show the error of a wrong
 * one once.
 */
export const useQRCodeReaderFacade = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(false);
  const lastCode = useRef('');

  const read = (code: string) => {
    if (!code || code === lastCode.current || !isOnTop(Screens.qrcodeReader)) return;
    lastCode.current = code;

    const insuranceNumber = readPolicyNumber(code);
    if (insuranceNumber === undefined) {
      navigateTo(Screens.error, { title: t('services.towTruck.qr_code_error') });
      return;
    }
    setIsLoading(true);
    dispatch(setRegistrationParams({ matrix: code, insuranceNumber }));
    navigateTo(Screens.insuranceRegistration);
  };

  return { ...useCodeScanner(read), isLoading };
};
