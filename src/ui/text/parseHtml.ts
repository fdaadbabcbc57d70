import { decode } from 'html-entities';

export interface HtmlElement {
  tag: string;
  href?: string;
  children: HtmlNode[];
}

export type HtmlNode = string | HtmlElement;

/** Elements without an end tag. */
const VOID = /^(area|br|col|hr|img|input|link|meta|source|track|wbr)$/;
/** An element of these ends one of the same kind that was left open. */
const SELF_CLOSING = /^(p|li|tr|td|th|option)$/;
/** What is never shown, with all that it holds. */
const HIDDEN =
  /<!--[\s\S]*?(?:-->|$)|<(script|style|head|title|template|noscript|iframe|object|svg)\b[\s\S]*?(?:<\/\1\s*>|$)/gi;
const TOKEN = /<(\/?)([a-z][a-z0-9]*)((?:"[^"]*"|'[^']*'|[^'">])*)>|<[!?][^>]*>|([^<]+|<)/gi;
const HREF = /\shref\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>]+))/i;
const SAFE_LINK = /^(https?:\/\/|mailto:|tel:)/i;

/** Only links that lead out of the app; a browser overlooks the control characters hidden in the others. */
const readLink = (attributes: string) => {
  const [, ...values] = HREF.exec(attributes) ?? [];
  const link = decode(values.find((value) => value !== undefined) ?? '').trim();
  return SAFE_LINK.test(link) ? link : undefined;
};

/** Reads HTML as leniently as browsers do. Of the attributes only links are kept. */
export const parseHtml = (html: string): HtmlNode[] => {
  const root: HtmlElement = { tag: '', children: [] };
  const open = [root];

  for (const [, slash, name, attributes, text] of html.replace(HIDDEN, '').matchAll(TOKEN)) {
    if (text) open.at(-1)?.children.push(decode(text.replace(/[ \t\r\n\f]+/g, ' ')));
    if (!name) continue;

    const tag = name.toLowerCase();
    const opener = open.findLastIndex((element) => element.tag === tag);
    if (slash) {
      if (opener > 0) open.splice(opener);
      continue;
    }
    if (opener > 0 && opener === open.length - 1 && SELF_CLOSING.test(tag)) open.pop();

    const element: HtmlElement = { tag, children: [], ...(tag === 'a' && { href: readLink(attributes) }) };
    open.at(-1)?.children.push(element);
    if (!VOID.test(tag)) open.push(element);
  }

  return root.children;
};
