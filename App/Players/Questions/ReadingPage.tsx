import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { BottomAction } from 'App/Components/Buttons/BottomAction';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { ExpandableHtml } from 'App/Components/Text/ExpandableHtml';
import { HtmlView } from 'App/Components/Text/HtmlView';
import { TypographyText } from 'App/Components/Text/TypographyText';
import type { LoItem } from 'App/Mappers/LearningObject/records';
import { NavigationHelper } from 'App/Pages/Links/NavigationHelper';
import { useLinkContext } from 'App/Pages/Links/useLinkContext';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';

interface ReadingPageProps {
  /** Over the full width, above the column. */
  band?: ReactNode;
  /** Stay in reach below the text, one under another. */
  buttons?: ReactNode;
  testID?: string;
}

/** What stands before and after the questions of a test or a survey: one column that scrolls. */
export const ReadingPage = ({ band, buttons, testID, children }: PropsWithChildren<ReadingPageProps>) => {
  const styles = getStyles();
  return (
    <>
      <ScrollView
        style={styles.ground}
        testID={testID}
        tabIndex={0}
        bounces={false}
        showsVerticalScrollIndicator={false}
      >
        {band}
        <View style={styles.column}>{children}</View>
      </ScrollView>
      {buttons ? <BottomAction.Bar isColumn>{buttons}</BottomAction.Bar> : null}
    </>
  );
};

/** An object's title and its description, of which the first `height` points show. */
export const Introduction = ({ item, height }: { item: LoItem; height: number }) => {
  const links = useLinkContext();
  const onLinkPress = (destinationUrl: string) =>
    void NavigationHelper.openInternalOrExternalLink({ ...links, destinationUrl, openInANewTabWindow: true });
  return (
    <View style={getStyles().introduction}>
      <TypographyText typography="title_03" role="heading" numberOfLines={3}>
        {item.title}
      </TypographyText>
      <ExpandableHtml heightShrinked={height}>
        <HtmlView source={item.info} onLinkPress={onLinkPress} />
      </ExpandableHtml>
    </View>
  );
};

const getStyles = themedStyles(() => ({
  ground: { flex: 1, backgroundColor: ColorsHelper.get('color_layout_surface') },
  column: {
    width: '100%',
    maxWidth: ScreenMetrics.TABLET_LAYOUT_WIDTH,
    alignSelf: 'center',
    gap: Spacing.lg,
    paddingHorizontal: Spacing.md,
    paddingTop: Spacing.lg,
    paddingBottom: Spacing.xxl,
  },
  introduction: { gap: Spacing.xs },
}));
