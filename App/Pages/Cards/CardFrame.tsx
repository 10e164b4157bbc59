import { useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

import { ACTION_SIZE, CardActions } from './CardActions';
import type { CardData } from './CardData.types';
import { CardHeader } from './CardHeader';
import type { CardHeaderProps } from './CardHeader';
import { CARD_FOOTER_HEIGHT, CARD_RADIUS, fitsOneLine } from './cardMetrics';
import { CardText, NoticeText } from './CardTexts';
import type { Notice } from './CardTexts';
import { hyphenate } from './hyphenate';
import { PressScale } from './PressScale';

type Header = Pick<CardHeaderProps, 'isLocked' | 'isHidden' | 'isUploading' | 'badge'>;
type Content = Pick<CardData, 'title' | 'headerImage' | 'typeIcon' | 'typeLabel' | 'cardAction' | 'cardSubAction'>;

export interface FrameProps extends Header, Content {
  width: number;
  disabled: boolean;
  onPress: () => void;
  /** Under the title. */
  notice?: Notice | undefined;
  /** In its place, where more than a text stands there. */
  status?: ReactNode;
  /** The last line: facts about the item. */
  info?: ReactNode;
}

interface CardFrameProps extends FrameProps {
  /** Drawn as a small pile. */
  stacks?: boolean;
}

/** With less, the icon gives way to the word for the item's kind. */
const ROOM_FOR_ICON_AND_KIND = 124;

const countActions = ({ cardAction, cardSubAction }: Pick<FrameProps, 'cardAction' | 'cardSubAction'>) =>
  Number(!!cardAction) + Number(!!cardSubAction);

/** The tile that grids and rows of cards show. Its height follows from its width alone. */
export const CardFrame = (props: CardFrameProps) => {
  const {
    title,
    headerImage,
    typeIcon,
    typeLabel,
    cardAction,
    cardSubAction,
    width,
    disabled,
    onPress,
    notice,
    info,
    stacks,
    isLocked,
    isHidden,
    isUploading,
    badge,
  } = props;
  const [pressed, setPressed] = useState(false);
  const styles = getStyles();
  // A long notice takes the third line of the title.
  const noticeLines = notice && !fitsOneLine(notice.text, width) ? 2 : 1;
  const actionsRoom = Spacing.xxs + (ACTION_SIZE - Spacing.xxs) * countActions(props);
  const status = notice ? <NoticeText {...notice} lines={noticeLines} /> : props.status;
  return (
    <PressScale pressed={pressed} style={[styles.place, { width }]}>
      {stacks ? (
        <>
          <View style={[styles.layer, styles.secondLayer]} />
          <View style={[styles.layer, styles.firstLayer]} />
        </>
      ) : null}
      <View testID={title} style={styles.surface}>
        <RippleTouchable
          staysReachable
          disabled={disabled}
          onPress={onPress}
          onPressIn={() => setPressed(true)}
          onPressOut={() => setPressed(false)}
          rippleOpacity={0.05}
          style={[styles.touch, disabled && !isLocked && !isUploading && styles.faded]}
        >
          <View style={styles.body}>
            <View style={styles.content}>
              <View style={styles.title}>
                <CardText
                  typography="title_05"
                  color={isUploading ? 'color_typography_secondary' : 'color_typography_primary'}
                  lines={4 - noticeLines}
                >
                  {hyphenate(title)}
                </CardText>
              </View>
              {status ? <View style={styles.status}>{status}</View> : null}
              {info}
            </View>
            <View style={[styles.footer, { paddingEnd: actionsRoom }]}>
              {width - actionsRoom >= ROOM_FOR_ICON_AND_KIND && (
                <FontIcon name={Icons.getUntyped(typeIcon)} size={16} style={isUploading && styles.faded} />
              )}
              <CardText
                typography="link_02"
                color="color_typography_primary"
                testID={`card-${title}-${typeLabel}`}
                lines={2}
                style={styles.type}
              >
                {hyphenate(typeLabel)}
              </CardText>
            </View>
          </View>
          <CardHeader
            viewType="card"
            width={width}
            headerImage={headerImage}
            isLocked={isLocked}
            isHidden={isHidden}
            isUploading={isUploading}
            badge={badge}
            title={title}
          />
        </RippleTouchable>
        {cardAction || cardSubAction ? (
          <View style={styles.actions}>
            <CardActions cardAction={cardAction} cardSubAction={cardSubAction} title={title} />
          </View>
        ) : null}
      </View>
    </PressScale>
  );
};

const getStyles = themedStyles(() => {
  const ground = ColorsHelper.get('color_dialog_background_light');
  return {
    place: { paddingBottom: LayoutMetrics.CARD_BOTTOM_PADDING },
    surface: {
      flex: 1,
      borderRadius: CARD_RADIUS,
      backgroundColor: ground,
      ...ElevationStyles.get(LayoutMetrics.CARD_ELEVATION),
    },
    // The picture stands on top, but screen readers begin with the title.
    touch: { flex: 1, flexDirection: 'column-reverse', borderRadius: CARD_RADIUS, overflow: 'hidden' },
    layer: {
      position: 'absolute',
      height: 16,
      borderBottomStartRadius: CARD_RADIUS,
      borderBottomEndRadius: CARD_RADIUS,
      backgroundColor: ground,
    },
    firstLayer: { start: 8, end: 8, bottom: LayoutMetrics.CARD_BOTTOM_PADDING - 4, ...ElevationStyles.get(1.5) },
    secondLayer: { start: 16, end: 16, bottom: LayoutMetrics.CARD_BOTTOM_PADDING - 8, ...ElevationStyles.get(1) },
    body: { flex: 1 },
    content: {
      flex: 1,
      gap: Spacing.xxs,
      paddingHorizontal: Spacing.sm,
      paddingTop: Spacing.md,
      paddingBottom: Spacing.xs,
    },
    title: { flex: 1, alignItems: 'flex-start', overflow: 'hidden' },
    // Reaches further to the edge than the title, so that a date stays in its line.
    status: { alignItems: 'flex-start', marginEnd: -Spacing.xs },
    faded: { opacity: 0.5 },
    footer: {
      height: CARD_FOOTER_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.xxs,
      paddingStart: Spacing.sm,
      borderTopWidth: 1,
      borderColor: ColorsHelper.get('color_border_neutral'),
    },
    type: { flexShrink: 1 },
    actions: {
      position: 'absolute',
      end: 2,
      bottom: 0,
      height: CARD_FOOTER_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
    },
  };
});
