import { isAndroid } from './screen';

/** `test` for a behaviour of one system only. */
export const onAndroid = isAndroid ? test : test.skip;
export const onIphones = isAndroid ? test.skip : test;
