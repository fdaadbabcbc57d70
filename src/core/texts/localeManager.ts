import type { TextKey } from './textKey';

/** A text for code outside components; each further argument fills the next "***". */
export declare const localeManager: (key: TextKey, ...fillings: string[]) => string;
