import type { HtmlNode } from './parseHtml';

const isBlank = (text: string) => text.trim() === '';

const countRead = (nodes: HtmlNode[]): number =>
  nodes.reduce((sum, node) => {
    if (typeof node !== 'string') return sum + countRead(node.children);
    return isBlank(node) ? sum : sum + Array.from(node).length;
  }, 0);

/** Cuts the text after `maxLength` characters and ends it with dots. */
export const truncateHtml = (nodes: HtmlNode[], most: number): HtmlNode[] => {
  let left = most;

  const cut = (node: HtmlNode): HtmlNode[] => {
    if (left === 0) return [];
    if (typeof node !== 'string') return [{ ...node, children: node.children.flatMap(cut) }];
    if (isBlank(node)) return [node];
    const kept = Array.from(node).slice(0, left);
    left -= kept.length;
    return [kept.join('') + (left === 0 ? '...' : '')];
  };

  return countRead(nodes) > most ? nodes.flatMap(cut) : nodes;
};
