import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { useSteady } from 'App/Components/hooks/useSteady';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Radius, Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

import { StreamFrame, type StreamProps } from './StreamFrame';
import { MAX_STREAM_FONT_SCALE, StreamTitles } from './StreamTitles';

/** A titled row of cards with a way to all of them. */
export const Stream = memo((props: StreamProps) => {
  const { id, header, onPressSeeAll } = props.stream;
  const { title } = header;
  const seeAll = useSteady(() => onPressSeeAll(id));
  return (
    <StreamFrame
      {...props}
      size={props.layoutParams.streams.defaultStreamParams}
      onPressSeeAll={seeAll}
      buttonPadding={Spacing.xs}
      head={
        <>
          <StreamTitles header={header} testID={`stream-name-${title}`} />
          <RippleTouchable
            testID={`stream-see_all-${title}`}
            accessibilityLabel={`${t('mobile.See all')}, ${title}`}
            onPress={() => seeAll()}
            style={styles.seeAll}
          >
            <TypographyText typography="title_05" maxFontSizeMultiplier={MAX_STREAM_FONT_SCALE} color="accent">
              {t('mobile.See all')}
            </TypographyText>
          </RippleTouchable>
        </>
      }
    />
  );
});

const styles = StyleSheet.create({
  seeAll: {
    minHeight: TOUCH_TARGET,
    justifyContent: 'center',
    paddingHorizontal: Spacing.xs,
    borderRadius: Radius.radius_default,
  },
});
