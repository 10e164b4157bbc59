import { StyleSheet, View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

import { CardActions } from './CardActions';
import type { FrameProps } from './CardFrame';
import { CardHeader } from './CardHeader';
import { CardText, NoticeText } from './CardTexts';
import { hyphenate } from './hyphenate';

/** The row that lists show: picture, texts, controls. */
export const RowFrame = (props: FrameProps) => {
  const {
    title,
    headerImage,
    cardAction,
    cardSubAction,
    width,
    disabled,
    onPress,
    notice,
    status,
    info,
    isLocked,
    isHidden,
    isUploading,
    badge,
  } = props;
  const hasActions = !!(cardAction || cardSubAction);
  return (
    <View testID={title} style={[styles.row, { width }]}>
      <RippleTouchable
        staysReachable
        disabled={disabled}
        onPress={onPress}
        rippleOpacity={0.05}
        style={[
          styles.touch,
          hasActions && styles.beforeActions,
          disabled && !isLocked && !isUploading && styles.disabled,
        ]}
      >
        <View style={styles.texts}>
          <CardText
            typography="title_05"
            color={isUploading ? 'color_typography_secondary' : 'color_typography_primary'}
            lines={2}
          >
            {hyphenate(title)}
          </CardText>
          {notice ? <NoticeText {...notice} lines={2} /> : status}
          {info}
        </View>
        <CardHeader
          viewType="list"
          width={width}
          headerImage={headerImage}
          isLocked={isLocked}
          isHidden={isHidden}
          isUploading={isUploading}
          badge={badge}
          title={title}
        />
      </RippleTouchable>
      {hasActions ? (
        <View style={styles.actions}>
          <CardActions cardAction={cardAction} cardSubAction={cardSubAction} title={title} />
        </View>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  touch: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    // The picture stands first, but screen readers begin with the title.
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: Spacing.sm,
    paddingStart: LayoutMetrics.MARGIN_HORIZONTAL,
    paddingEnd: Spacing.sm,
  },
  // The controls have room of their own around them.
  beforeActions: { paddingEnd: 0 },
  disabled: { opacity: 0.5 },
  texts: { flex: 1, minWidth: 0, alignItems: 'flex-start', gap: 2 },
  actions: { flexDirection: 'row', alignItems: 'center', marginEnd: Spacing.xs },
});
