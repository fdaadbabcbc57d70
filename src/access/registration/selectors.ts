import type { RootState } from '@/core/state';

export const getInputRegistration = ({ registration }: RootState) => registration.input;
