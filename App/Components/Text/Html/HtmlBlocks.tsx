import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { GestureResponderEvent, ViewStyle } from 'react-native';

import { headingProperties } from 'App/Components/Accessibility/properties';
import { pressKeys } from 'App/Components/Buttons/pressKeys';
import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';
import type { HtmlElement, HtmlNode } from 'App/Utils/Basics/Html/parseHtml';

import { ENDS_WITHOUT_BLANK } from '../lineEnds';
import { TEXT_END } from '../textSides';
import { enter, isHeading } from './elementStyle';
import type { Surroundings } from './elementStyle';
import { HtmlPicture } from './HtmlPicture';
import { getRenderer, hasContent, isBlank, LineWriter } from './LineWriter';
import type { HtmlSettings } from './LineWriter';
import { toGrid } from './tableGrid';

interface HtmlBlocksProps {
  nodes: readonly HtmlNode[];
  around: Surroundings;
  settings: HtmlSettings;
  keepsSpaces?: boolean;
}

const ListItem = ({ marker, around, children }: { marker: string; around: Surroundings; children: ReactNode }) => (
  <View role="listitem" style={styles.item}>
    <Text aria-hidden style={[around.style, styles.marker]}>
      {marker}
    </Text>
    <View style={styles.itemText}>{children}</View>
  </View>
);

const toMarker = (list: HtmlElement, place: number): string => {
  if (list.name !== 'ol') return '•';
  const number = place + (Number.parseInt(list.attributes.start ?? '', 10) || 1);
  const type = list.attributes.type ?? '';
  if (type.toLowerCase() !== 'a' || number > 26) return `${number}.`;
  return `${String.fromCharCode(type.charCodeAt(0) + number - 1)}.`;
};

interface Row {
  element: HtmlElement;
  around: Surroundings;
}

/** Rows bring the looks of the table's parts. */
const findRows = (parent: HtmlElement, around: Surroundings): Row[] =>
  parent.children.flatMap((element) => {
    if (typeof element === 'string' || element.name === 'caption') return [];
    const inside = enter(element, around);
    return element.name === 'tr' ? [{ element, around: inside }] : findRows(element, inside);
  });

/** Narrower columns would break every word: a wide table scrolls. */
const COLUMN_WIDTH = 128;

const Table = ({ table, around, settings }: { table: HtmlElement; around: Surroundings; settings: HtmlSettings }) => {
  const inTable = enter(table, around);
  const rows = findRows(table, inTable);
  const grid = toGrid(rows.map(({ element }) => element));
  const columns = grid[0]?.reduce((sum, { width }) => sum + width, 0) ?? 0;
  const line = { borderColor: ColorsHelper.get('color_border_neutral') };
  const cells = (
    <View style={[styles.table, line, columns > 2 && { minWidth: columns * COLUMN_WIDTH }]}>
      {rows.map((row, place) => (
        <View key={row.element.id} style={styles.tableRow}>
          {grid[place]?.map(({ element, column, width, goesOn }) => {
            const inside = element ? enter(element, row.around) : row.around;
            const backgroundColor = inside.ground === around.ground ? undefined : inside.ground;
            return (
              <View
                key={column}
                style={[
                  styles.cell,
                  place > 0 && !goesOn && styles.nextRow,
                  line,
                  { width: `${(100 * width) / columns}%`, backgroundColor },
                ]}
              >
                {element && <HtmlBlocks nodes={element.children} settings={settings} around={inside} />}
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
  return (
    <>
      <HtmlBlocks
        nodes={table.children.filter((child) => typeof child !== 'string' && child.name === 'caption')}
        around={around}
        settings={settings}
      />
      {columns > 2 ? (
        <ScrollView horizontal tabIndex={0} contentContainerStyle={styles.wideTable}>
          {cells}
        </ScrollView>
      ) : (
        cells
      )}
    </>
  );
};

const Block = ({
  element,
  around,
  settings,
  keepsSpaces,
}: Omit<HtmlBlocksProps, 'nodes'> & { element: HtmlElement }) => {
  const { name, attributes, children } = element;
  const render = getRenderer(settings, name);
  if (render) return render(attributes);
  if (name === 'img') {
    const { href } = around;
    const picture = (
      <HtmlPicture key={attributes.src} attributes={attributes} ignoresWidth={settings.ignoresPictureSizes} />
    );
    if (!href) return picture;
    return (
      <RippleTouchable
        role="link"
        testID="html_link"
        accessibilityLabel={attributes.alt || href}
        onPress={() => settings.onLinkPress(href)}
      >
        {picture}
      </RippleTouchable>
    );
  }
  if (name === 'hr')
    return <View style={[styles.rule, { backgroundColor: ColorsHelper.get('color_border_neutral') }]} />;
  if (name === 'table') return <Table table={element} around={around} settings={settings} />;
  const inside: Surroundings = {
    ...enter(element, around),
    href: (name === 'a' && attributes.href) || around.href,
    // Level 1 is the title of the screen.
    headingLevel: isHeading(name) ? Math.max(2, Number(name.slice(1))) : around.headingLevel,
  };
  if (name === 'ul' || name === 'ol') {
    const items = children.filter((child): child is HtmlElement => typeof child !== 'string');
    return (
      <View role="list" style={styles.list}>
        {items.map((item, place) => (
          <ListItem key={item.id} marker={toMarker(element, place)} around={inside}>
            <HtmlBlocks nodes={item.name === 'li' ? item.children : [item]} around={inside} settings={settings} />
          </ListItem>
        ))}
      </View>
    );
  }
  const hasGround = inside.ground !== around.ground;
  if (name === 'a' && attributes.href && hasGround) {
    const { href } = attributes;
    const alignSelf = around.style.textAlign === 'center' ? 'center' : 'flex-start';
    return (
      <RippleTouchable
        role="link"
        testID="html_link"
        onPress={() => settings.onLinkPress(href)}
        style={[styles.button, { backgroundColor: inside.ground, alignSelf }]}
      >
        <HtmlBlocks nodes={children} around={{ ...inside, href: undefined }} settings={settings} />
      </RippleTouchable>
    );
  }
  const frame: ViewStyle[] = [];
  if (hasGround) frame.push(styles.tinted, { backgroundColor: inside.ground });
  if (name === 'blockquote') frame.push(styles.quote, { borderColor: ColorsHelper.get('color_border_neutral') });
  if (name === 'dd') frame.push(styles.indented);
  const content = (
    <HtmlBlocks nodes={children} around={inside} settings={settings} keepsSpaces={keepsSpaces || name === 'pre'} />
  );
  return frame.length > 0 ? <View style={frame}>{content}</View> : content;
};

/** A space that doesn't run together with others. */
const EMPTY_LINE = '\u00a0';

/** Space above a block that follows another. */
const getGap = (name: string): number => {
  if (isHeading(name)) return Spacing.md;
  return ['p', 'ul', 'ol', 'img', 'table', 'blockquote', 'pre', 'hr', 'figure', 'dl'].includes(name) ? Spacing.xs : 0;
};

/** A link that its author made look like a button, with a line of its own. */
const findButton = (line: readonly HtmlNode[], around: Surroundings): HtmlElement | undefined => {
  const [only, ...others] = line.filter((node) => !isBlank(node));
  if (others.length > 0 || typeof only !== 'object' || only.name !== 'a') return undefined;
  return enter(only, around).ground === around.ground ? undefined : only;
};

/** Blocks stand below each other; what runs on between them makes lines of its own. */
export const HtmlBlocks = ({ nodes, around, settings, keepsSpaces = false }: HtmlBlocksProps): ReactNode => {
  const drawn: ReactNode[] = [];
  let line: HtmlNode[] = [];
  let gapAfter = 0;
  const add = (content: ReactNode, gap: number) => {
    const space = drawn.length > 0 ? Math.max(gap, gapAfter) : 0;
    drawn.push(
      <View key={drawn.length} style={space > 0 ? { marginTop: space } : undefined}>
        {content}
      </View>,
    );
  };
  const endLine = () => {
    // A break at the end of a line begins no new one.
    while (line.length > 1 && isBlank(line.at(-1) ?? '')) line.pop();
    const last = line.at(-1);
    if (typeof last === 'object' && last.name === 'br') line.splice(-1, 1, ...(line.length > 1 ? [] : [EMPTY_LINE]));
    const isShown = line.some((node) => hasContent(node, settings));
    const button = isShown && findButton(line, around);
    if (button) add(<Block element={button} around={around} settings={settings} />, Spacing.xs);
    else if (isShown) {
      const { href } = around;
      const press = href ? (event?: GestureResponderEvent) => settings.onLinkPress(href, event) : undefined;
      add(
        <Text
          {...(press ? { role: 'link' } : around.headingLevel && headingProperties(around.headingLevel))}
          onPress={press}
          {...pressKeys('link', press)}
          android_hyphenationFrequency="normal"
          style={[!keepsSpaces && ENDS_WITHOUT_BLANK, around.style]}
        >
          {new LineWriter(settings, keepsSpaces).write(line, around)}
        </Text>,
        0,
      );
      gapAfter = 0;
    }
    line = [];
  };
  for (const node of nodes) {
    if (typeof node === 'string' || !node.isBlock) {
      line.push(node);
      continue;
    }
    endLine();
    if (!hasContent(node, settings)) continue;
    const gap = getGap(node.name);
    add(<Block element={node} around={around} settings={settings} keepsSpaces={keepsSpaces} />, gap);
    gapAfter = Math.min(gap, Spacing.xs);
  }
  endLine();
  return drawn;
};

const styles = StyleSheet.create({
  list: { gap: Spacing.xxs },
  item: { flexDirection: 'row', gap: Spacing.xs },
  marker: { minWidth: 16, textAlign: TEXT_END },
  itemText: { flex: 1, minWidth: 0 },
  rule: { height: StyleSheet.hairlineWidth },
  button: { paddingHorizontal: Spacing.md, paddingVertical: Spacing.sm, borderRadius: 8 },
  tinted: { paddingHorizontal: Spacing.sm, paddingVertical: Spacing.xs, borderRadius: 8 },
  quote: { borderStartWidth: 3, paddingStart: Spacing.sm },
  indented: { paddingStart: Spacing.md },
  table: { borderWidth: StyleSheet.hairlineWidth, borderRadius: 8, width: '100%', overflow: 'hidden' },
  wideTable: { minWidth: '100%' },
  tableRow: { flexDirection: 'row' },
  nextRow: { borderTopWidth: StyleSheet.hairlineWidth },
  cell: { minWidth: 0, padding: Spacing.xs },
});
