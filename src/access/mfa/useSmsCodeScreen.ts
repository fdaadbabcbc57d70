import { useEffect, useEffectEvent, useState } from 'react';
import { navigateBack, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import {
  getSmsChallengeInitLoadingAction,
  getSmsChallengeVerifyLoadingAction,
} from '../actions/secondFactor';
import { getChallengeSmsInitState, getEnrollment, getMfaBaseUrl } from '../selectors';
import { correlationNrSmsChallenge } from './correlationNrSmsChallenge';
import { useCountdown } from './useCountdown';

const createChallenge = () => ({ correlationNumber: correlationNrSmsChallenge() });

/** Shows only the first and the last three characters. */
const mask = (phone: string) =>
  phone.slice(0, 3) + '*'.repeat(Math.max(phone.length - 6, 0)) + phone.slice(-3);

export const useSmsCodeScreen = () => {
  const dispatch = useAppDispatch();
  const baseUrl = useAppSelector(getMfaBaseUrl);
  const enrollment = useAppSelector(getEnrollment);
  const { data, loading, verify } = useAppSelector(getChallengeSmsInitState) ?? {};
  const { countdown, isOver, resetCountdown } = useCountdown();
  const [otpCode, setOtpCode] = useState('');
  const [challenge, setChallenge] = useState(createChallenge);
  const { correlationNumber } = challenge;
  const enrollmentId = enrollment?.id;

  const startChallenge = useEffectEvent(() => {
    if (!enrollmentId) return;
    resetCountdown();
    dispatch(getSmsChallengeInitLoadingAction({ baseUrl, enrollmentId, correlationNumber }));
  });

  useEffect(() => void startChallenge(), [challenge, enrollmentId, baseUrl]);

  const isVerifying = verify?.loading ?? false;
  const retriesLeft = data && data.retries > 0 ? data.retries - (verify?.usedRetries ?? 0) : undefined;
  const phoneNumber = enrollment?.validated ? undefined : enrollment?.attributes?.phoneNumber;

  return {
    otpCode,
    setOtpCode,
    correlationNumber,
    countdown,
    isExpired: isOver,
    isLoading: loading || countdown === undefined,
    isVerifying,
    isWrong: verify?.error ?? false,
    retriesLeft,
    isExhausted: retriesLeft !== undefined && retriesLeft <= 0 && !isVerifying,
    maskedNumber: mask(data?.phoneNumber ?? ''),
    canChangeNumber: Boolean(phoneNumber),
    canSend: /^\d{6}$/.test(otpCode) && !isVerifying,
    send: () => {
      if (!enrollmentId || !data?.id) return;
      setOtpCode('');
      dispatch(getSmsChallengeVerifyLoadingAction({ baseUrl, enrollmentId, challengeId: data.id, otpCode }));
    },
    resend: () => {
      setOtpCode('');
      setChallenge(createChallenge());
    },
    changeNumber: () => navigateTo(Screens.deletePhoneNumber),
    /** Closes the phone number screen, too, and returns to the login. */
    goBack: () => navigateBack(2),
  };
};
