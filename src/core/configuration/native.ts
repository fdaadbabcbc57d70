import { device } from '@/platform/device';
import { shell } from '@/platform/shell';

export const Environment = { te: 'te', pre: 'pre', prod: 'prod' } as const;

const LUSENTA = '3';
const FIRST_API_WITH_MAIL_FAULT = 29;
const BRANDS_WITH_MAIL_FAULT = ['redmi', 'xiaomi', 'poco', 'pocophone', 'oppo'];

/** Company, addresses and keys of this build. */
export const getInitialConfiguration = () => shell.configuration;

export const isLusentaBuild = () => getInitialConfiguration().company === LUSENTA;

export const isNotch = () => device.os === 'ios' && shell.isNotch;
export const isTablet = () => shell.isTablet;

export const getMedalliaToken = () => shell.medalliaToken;
export const getMedalliaFormId = () => shell.medalliaFormId;

export const getAppVersion = () => `${device.version} (${device.buildNumber})`;
export const getDeviceUniqueId = async () => device.uniqueId;

/** On these phones the e-mail keyboard and the caret corrupt the typed text. */
export const isWorkaroundMailNeeded = () =>
  device.os === 'android' &&
  BRANDS_WITH_MAIL_FAULT.includes(device.brand.toLowerCase()) &&
  Number(device.osVersion) >= FIRST_API_WITH_MAIL_FAULT;

export const saveValues = (key: string, text: string) => shell.saveValues(key, text);

/** A value that the shell can't read counts as not saved. */
export const getSavedValues = (key: string) => shell.getSavedValues(key).catch(() => undefined);

export const getTestFiles = () => shell.getTestFiles();

/** Session cookies of the identity provider. */
export const getAllCookies = (address: string) =>
  device.os === 'android' ? shell.getAllCookies(address) : shell.getAllCookies();

/** Only the iOS shell stores customer data. */
export const cleanUserPreferences = async () => {
  if (device.os !== 'android') await shell.cleanUserPreferences();
};

export const deleteMedalliaDatabases = async () => {
  if (device.os !== 'android') await shell.deleteMedalliaDatabase();
};
