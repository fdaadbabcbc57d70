import { parseHtml } from './parseHtml';
import { nodesToText } from './htmlToText';
import { truncateHtml } from './truncateHtml';

const shorten = (html: string) => nodesToText(truncateHtml(parseHtml(html), 5));

test.each([
  ['of the maximum length stays as it is', '<p>a &amp; <b>b</b></p>\n', 'a & b'],
  ['above the maximum length is truncated', 'a &amp; <b>bc</b>', 'a & b...'],
  ['can be truncated at the end of a tag', '<b>abcde</b><i>f</i> <u>g</u>', 'abcde...'],
  ['keeps emojis whole', 'abcd😀e', 'abcd😀...'],
])('HTML %s', (_, html, expected) => expect(shorten(html)).toBe(expected));
