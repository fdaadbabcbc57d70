import { isLusentaBuild } from '@/core/configuration/native';
import { isValidEmail } from './contacts';

export const AGENT_CVN_SUFFIX = 'A1';
export const AGENT_LSN_SUFFIX = 'A3';
export const AGENT_LSN_SUFFIX2 = 'AK';

const corvenaSerialNumber = new RegExp(`^${AGENT_CVN_SUFFIX}[A-Za-z0-9]{5}$`);
const lusentaSerialNumber = new RegExp(`^(${AGENT_LSN_SUFFIX}|${AGENT_LSN_SUFFIX2})[A-Za-z0-9]*$`);

/** An agent's serial number in a login or sign-up field starts the demo mode. */
export const isValidAgentSerialNumber = (text: string, isLusenta: boolean) =>
  (isLusenta ? lusentaSerialNumber : corvenaSerialNumber).test(text);

/** Agents open the demo by typing their serial number into both fields of a form. */
export const isDemoLogin = (first: string, second: string) =>
  first === second && isValidAgentSerialNumber(first, isLusentaBuild());

export const isValidLoginField = (text: string) =>
  isValidEmail(text) || isValidAgentSerialNumber(text, isLusentaBuild());

export const fromQrCodeToAgentSerialNumber = (scanned: string, template: string) =>
  scanned.replace(template, '').replace(/[^\w\s]/g, '');
