import { parseHtml } from './parseHtml';
import { nodesToText } from './htmlToText';
import { truncateHtml } from './truncateHtml';

const shorten = (html: string) => nodesToText(truncateHtml(parseHtml(html), 5));

test.each([
  ['as long as it may be', '<p>a &amp; <b>b</b></p>\n', 'a & b'],
  ['too long by one', 'a &amp; <b>bc</b>', 'a & b...'],
  ['cut at the end of a tag', '<b>abcde</b><i>f</i> <u>g</u>', 'abcde...'],
  ['with characters of two halves', 'abcd😀e', 'abcd😀...'],
])('HTML %s', (_, html, expected) => expect(shorten(html)).toBe(expected));
