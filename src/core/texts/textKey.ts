import type { it } from '@/app/dictionary';

type Leaves<Tree, Prefix extends string = ''> = {
  [Key in keyof Tree & string]: Tree[Key] extends string
    ? `${Prefix}${Key}`
    : Leaves<Tree[Key], `${Prefix}${Key}.`>;
}[keyof Tree & string];

/** Every dotted key of the dictionary, such as "common.buttons.understood". */
export type TextKey = Leaves<typeof it>;
