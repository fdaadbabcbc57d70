import type { initialTexts } from '@/app/dictionary';
import type { lazyTexts } from '@/app/lazyDictionary';

type Leaves<Tree, Prefix extends string = ''> = {
  [Key in keyof Tree & string]: Tree[Key] extends string
    ? `${Prefix}${Key}`
    : Leaves<Tree[Key], `${Prefix}${Key}.`>;
}[keyof Tree & string];

/** Every dotted key of the texts, such as "common.buttons.understood". */
export type TextKey = Leaves<typeof initialTexts & typeof lazyTexts>;
