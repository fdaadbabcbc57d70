import type { RootState } from '@/core/state';

export const getRegistrationType = ({ registration }: RootState) => registration.type;
export const getInputRegistration = ({ registration }: RootState) => registration.input;
export const getUserInfoForRegistration = ({ registration }: RootState) => registration.user;
