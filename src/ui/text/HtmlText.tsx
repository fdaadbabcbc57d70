import { createContext, type ReactNode, use } from 'react';
import { type StyleProp, type TextProps, type TextStyle, useWindowDimensions, View } from 'react-native';
import { openUrl } from '@/core/links/openUrl';
import { pressKeys } from '@/platform/input/pressable';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getView } from '@/ui/theme';
import { maxTitleFontScale } from './maxFontScale';
import { tagStyles, tagSpacing, styles } from './HtmlText.styles';
import { type HtmlElement, type HtmlNode, parseHtml } from './parseHtml';
import { MaxFontScaleContext, Text } from './Text';

interface Props {
  /** HTML from the backend. Scripts, event handlers and script links are removed. */
  source: { html: string } | { nodes: HtmlNode[] };
  baseStyle?: StyleProp<TextStyle>;
  contentWidth?: number;
  /** Lines of each paragraph. */
  numberOfLines?: number;
}

const NumberOfLinesContext = createContext<number | undefined>(undefined);

const Paragraph = (props: TextProps) => <Text {...props} numberOfLines={use(NumberOfLinesContext)} />;

export const HtmlText = ({ source, baseStyle, contentWidth, numberOfLines }: Props) => {
  const { width } = useWindowDimensions();
  const { isTabletView } = useFluidLayout();
  const { paddingCorner } = getView(isTabletView);

  const nodes = 'nodes' in source ? source.nodes : parseHtml(source.html);

  return (
    <NumberOfLinesContext value={numberOfLines}>
      <View style={{ maxWidth: contentWidth ?? width - paddingCorner }}>
        {renderBlocks(nodes, [styles.text, baseStyle])}
      </View>
    </NumberOfLinesContext>
  );
};

const BLOCKS =
  /^(p|div|section|article|header|footer|h[1-6]|ul|ol|li|dl|dt|dd|blockquote|table|thead|tbody|tr|th|td|hr)$/;

const isBlock = (node: HtmlNode): node is HtmlElement =>
  typeof node !== 'string' && (BLOCKS.test(node.tag) || node.children.some(isBlock));

const isBreak = (node: HtmlNode) => typeof node !== 'string' && node.tag === 'br';

/** A non-breaking space counts as content. */
const isBlank = (node: HtmlNode): boolean =>
  typeof node === 'string' ? /^ *$/.test(node) : !isBreak(node) && node.children.every(isBlank);

const EMPTY_LINE = '\u00a0';

/** A `<br>` at the end adds no empty line. */
const renderText = (nodes: HtmlNode[]) => {
  const end = nodes.findLastIndex((node) => !isBlank(node));
  const text = isBreak(nodes[end]) ? nodes.slice(0, end) : nodes;
  return text.every(isBlank) ? EMPTY_LINE : renderInline(text);
};

/** Renders block elements below each other; inline content between them becomes a paragraph. */
const renderBlocks = (nodes: HtmlNode[], style: StyleProp<TextStyle>): ReactNode[] => {
  const blocks: ReactNode[] = [];
  let flow: HtmlNode[] = [];

  const endFlow = () => {
    if (!flow.every(isBlank)) {
      blocks.push(
        <Paragraph key={blocks.length} style={style}>
          {renderText(flow)}
        </Paragraph>,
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
    blocks.push(
      <View key={blocks.length} style={tagSpacing[node.tag]}>
        {renderBlock(node, style)}
      </View>,
    );
  }
  endFlow();
  return blocks;
};

const renderBlock = ({ tag, children }: HtmlElement, style: StyleProp<TextStyle>) => {
  if (tag === 'hr') return <View style={styles.line} />;
  if (tag === 'p' && children.every(isBlank)) return <Text style={style}>{EMPTY_LINE}</Text>;
  if (tag === 'tr') {
    return (
      <MaxFontScaleContext value={maxTitleFontScale}>
        <View style={styles.row}>
          {children.filter(isBlock).map((cell, index) => (
            <View key={index} style={styles.cell}>
              {renderBlocks(cell.children, [style, tagStyles[cell.tag]])}
            </View>
          ))}
        </View>
      </MaxFontScaleContext>
    );
  }
  if (tag !== 'ul' && tag !== 'ol') return renderBlocks(children, [style, tagStyles[tag]]);

  return children.filter(isBlock).map((item, index) => (
    <View key={index} style={styles.item}>
      <Text style={[style, styles.mark]}>{tag === 'ol' ? `${index + 1}.` : '•'}</Text>
      <View style={styles.itemText}>{renderBlocks(item.children, style)}</View>
    </View>
  ));
};

const renderInline = (nodes: HtmlNode[]): ReactNode[] =>
  nodes.map((node, index) => {
    if (typeof node === 'string') return node;
    const { tag, href, children } = node;
    if (tag === 'br') return '\n';
    const openLink = href ? () => void openUrl(href) : undefined;
    return (
      <Text
        key={index}
        style={href ? tagStyles.a : tag !== 'a' && tagStyles[tag]}
        {...(openLink && { accessibilityRole: 'link', onPress: openLink, ...pressKeys(openLink) })}
      >
        {renderInline(children)}
      </Text>
    );
  });
