import { type HtmlNode, parseHtml } from './parseHtml';

const INLINE = /^(a|b|em|font|i|s|small|span|strong|sub|sup|u)$/;

const read = (nodes: HtmlNode[]): string =>
  nodes
    .map((node) => {
      if (typeof node === 'string') return node;
      const text = read(node.children);
      return INLINE.test(node.tag) ? text : ` ${text} `;
    })
    .join('');

/** The words that one reads of HTML, in one line. */
export const readHtml = (html: string) => read(parseHtml(html)).replace(/\s+/g, ' ').trim();
