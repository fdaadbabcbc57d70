import type { firstTexts } from '@/app/dictionary';
import type { laterTexts } from '@/app/laterDictionary';

type Leaves<Tree, Prefix extends string = ''> = {
  [Key in keyof Tree & string]: Tree[Key] extends string
    ? `${Prefix}${Key}`
    : Leaves<Tree[Key], `${Prefix}${Key}.`>;
}[keyof Tree & string];

/** Every dotted key of the texts, such as "common.buttons.understood". */
export type TextKey = Leaves<typeof firstTexts & typeof laterTexts>;
