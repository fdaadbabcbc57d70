import { type HtmlNode, parseHtml } from './parseHtml';

const INLINE = /^(a|b|em|font|i|s|small|span|strong|sub|sup|u)$/;

const join = (nodes: HtmlNode[]): string =>
  nodes
    .map((node) => {
      if (typeof node === 'string') return node;
      const text = join(node.children);
      return INLINE.test(node.tag) ? text : ` ${text} `;
    })
    .join('');

/** Visible text in a single line. */
export const nodesToText = (nodes: HtmlNode[]) => join(nodes).replace(/\s+/g, ' ').trim();

export const htmlToText = (html: string) => nodesToText(parseHtml(html));
