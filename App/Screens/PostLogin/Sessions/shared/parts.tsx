import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { ExpandableHtml } from 'App/Components/Text/ExpandableHtml';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

// A panel reaches from edge to edge, as its list rows do; texts bring their own margins.

const DESCRIPTION_HEIGHT = 100;

export const Inset = ({ children }: PropsWithChildren) => <View style={getStyles().inset}>{children}</View>;

interface PanelHeadProps {
  title: string;
  testID?: string;
}

/** The name of a session or an event, above what describes it. */
export const PanelHead = ({ title, testID, children }: PropsWithChildren<PanelHeadProps>) => (
  <View style={getStyles().head}>
    {title ? (
      <TypographyText typography="title_03" role="heading" testID={testID}>
        {title}
      </TypographyText>
    ) : null}
    {children}
  </View>
);

/** A part of a panel, below a line. */
export const PanelSection = ({ title, children }: PropsWithChildren<{ title?: string }>) => (
  <View style={getStyles().section}>
    {title ? (
      <TypographyText typography="title_04" role="heading" aria-level={3} style={getStyles().sectionTitle}>
        {title}
      </TypographyText>
    ) : null}
    {children}
  </View>
);

export const Labelled = ({ label, testID, children }: PropsWithChildren<{ label: string; testID?: string }>) => (
  <View testID={testID} style={getStyles().labelled}>
    <TypographyText typography="subtitle" color="secondary">
      {label}
    </TypographyText>
    {children}
  </View>
);

export const ShortDescription = ({ children }: PropsWithChildren) => (
  <ExpandableHtml heightShrinked={DESCRIPTION_HEIGHT}>{children}</ExpandableHtml>
);

export const StartNotice = ({ text }: { text: string | undefined }) =>
  text ? <InlineNotification type="alert" title={text} /> : null;

const getStyles = themedStyles(() => ({
  inset: { paddingHorizontal: Spacing.md, paddingVertical: Spacing.xs, gap: Spacing.sm },
  head: { padding: Spacing.md, gap: Spacing.sm },
  section: {
    paddingVertical: Spacing.xs,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ColorsHelper.get('color_border_neutral'),
  },
  sectionTitle: { paddingHorizontal: Spacing.md, paddingVertical: Spacing.xs },
  labelled: { gap: 2 },
}));
