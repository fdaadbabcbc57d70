import type { HtmlNode } from './parseHtml';

const isBlank = (text: string) => text.trim() === '';

const countCharacters = (nodes: HtmlNode[]): number =>
  nodes.reduce((sum, node) => {
    if (typeof node !== 'string') return sum + countCharacters(node.children);
    return isBlank(node) ? sum : sum + Array.from(node).length;
  }, 0);

/** Cuts the text after `maxLength` characters and ends it with dots. */
export const truncateHtml = (nodes: HtmlNode[], maxLength: number): HtmlNode[] => {
  let remaining = maxLength;

  const cut = (node: HtmlNode): HtmlNode[] => {
    if (remaining === 0) return [];
    if (typeof node !== 'string') return [{ ...node, children: node.children.flatMap(cut) }];
    if (isBlank(node)) return [node];
    const kept = Array.from(node).slice(0, remaining);
    remaining -= kept.length;
    return [kept.join('') + (remaining === 0 ? '...' : '')];
  };

  return countCharacters(nodes) > maxLength ? nodes.flatMap(cut) : nodes;
};
