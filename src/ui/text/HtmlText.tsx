import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native';
import { openUrl } from '@/core/links/openUrl';
import { pressKeys } from '@/platform/pressable';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { colors, fonts, getView } from '@/ui/theme';
import { type HtmlElement, type HtmlNode, parseHtml } from './parseHtml';
import { Text } from './Text';

interface Props {
  /** HTML from the backend: its scripts, handlers and script links are left out. */
  source: { html: string };
  baseStyle?: StyleProp<TextStyle>;
  contentWidth?: number;
}

export const HtmlText = ({ source, baseStyle, contentWidth }: Props) => {
  const { width } = useWindowDimensions();
  const { isTabletView } = useFluidLayout();
  const { paddingCorner } = getView(isTabletView);

  return (
    <View style={{ maxWidth: contentWidth ?? width - paddingCorner }}>
      {drawBlocks(parseHtml(source.html), [styles.text, baseStyle])}
    </View>
  );
};

const BLOCKS =
  /^(p|div|section|article|header|footer|h[1-6]|ul|ol|li|dl|dt|dd|blockquote|table|thead|tbody|tr|th|td|hr)$/;

const isBlock = (node: HtmlNode): node is HtmlElement =>
  typeof node !== 'string' && (BLOCKS.test(node.tag) || node.children.some(isBlock));

const isBlank = (node: HtmlNode) => typeof node === 'string' && !node.trim();

/** Blocks stand one under the other; what lies between two of them flows as one text. */
const drawBlocks = (nodes: HtmlNode[], style: StyleProp<TextStyle>): ReactNode[] => {
  const blocks: ReactNode[] = [];
  let flow: HtmlNode[] = [];

  const endFlow = () => {
    if (!flow.every(isBlank)) {
      blocks.push(
        <Text key={blocks.length} style={style}>
          {drawInline(flow)}
        </Text>,
      );
    }
    flow = [];
  };

  for (const node of nodes) {
    if (!isBlock(node)) {
      flow.push(node);
      continue;
    }
    endFlow();
    blocks.push(<View key={blocks.length}>{drawBlock(node, style)}</View>);
  }
  endFlow();
  return blocks;
};

const drawBlock = ({ tag, children }: HtmlElement, style: StyleProp<TextStyle>) => {
  if (tag === 'hr') return <View style={styles.line} />;
  if (tag !== 'ul' && tag !== 'ol') return drawBlocks(children, [style, looks[tag]]);

  return children.filter(isBlock).map((item, index) => (
    <View key={index} style={styles.item}>
      <Text style={[style, styles.mark]}>{tag === 'ol' ? `${index + 1}.` : '•'}</Text>
      <View style={styles.itemText}>{drawBlocks(item.children, style)}</View>
    </View>
  ));
};

const drawInline = (nodes: HtmlNode[]): ReactNode[] =>
  nodes.map((node, index) => {
    if (typeof node === 'string') return node;
    const { tag, href, children } = node;
    if (tag === 'br') return '\n';
    const follow = href ? () => void openUrl(href) : undefined;
    return (
      <Text
        key={index}
        style={href ? looks.a : tag !== 'a' && looks[tag]}
        {...(follow && { accessibilityRole: 'link', onPress: follow, ...pressKeys(follow) })}
      >
        {drawInline(children)}
      </Text>
    );
  });

const styles = StyleSheet.create({
  text: { color: colors.black, fontFamily: fonts.regular, fontSize: fonts.defaultSize },
  line: { backgroundColor: colors.bk2, height: 1, marginVertical: 8 },
  item: { flexDirection: 'row' },
  mark: { minWidth: 20 },
  itemText: { flex: 1 },
});

const bold: TextStyle = { fontFamily: fonts.bold };
const heading = (fontSize: number): TextStyle => ({ ...bold, fontSize });

const looks: Partial<Record<string, TextStyle>> = {
  b: bold,
  strong: bold,
  th: bold,
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  a: { color: colors.blue_web, textDecorationLine: 'underline' },
  h1: heading(fonts.h3Size),
  h2: heading(fonts.h3_5Size),
  h3: heading(fonts.h4Size),
  h4: heading(fonts.h5Size),
  h5: heading(fonts.h6Size),
  h6: heading(fonts.defaultSize),
};
