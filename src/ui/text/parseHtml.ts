import { decode } from 'html-entities';

export interface HtmlElement {
  tag: string;
  href?: string;
  children: HtmlNode[];
}

export type HtmlNode = string | HtmlElement;

/** Elements without an end tag. */
const VOID = /^(area|br|col|hr|img|input|link|meta|source|track|wbr)$/;
/** An open element of these tags is closed by the next one of the same tag. */
const SELF_CLOSING = /^(p|li|tr|td|th|option)$/;
/** Removed together with their content. */
const HIDDEN =
  /<!--[\s\S]*?(?:-->|$)|<(script|style|head|title|template|noscript|iframe|object|svg)\b[\s\S]*?(?:<\/\1\s*>|$)/gi;
const TOKEN = /<(\/?)([a-z][a-z0-9]*)((?:"[^"]*"|'[^']*'|[^'">])*)>|<[!?][^>]*>|([^<]+|<)/gi;
const HREF = /\shref\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>]+))/i;
const SAFE_LINK = /^(https?:\/\/|mailto:|tel:)/i;

/** Allows only web, mail and phone links: browsers ignore control characters that disguise a script link. */
const readLink = (attributes: string) => {
  const [, ...values] = HREF.exec(attributes) ?? [];
  const link = decode(values.find((value) => value !== undefined) ?? '').trim();
  return SAFE_LINK.test(link) ? link : undefined;
};

/** Parses HTML as leniently as browsers do. Of all attributes, only the `href` of links is kept. */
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
