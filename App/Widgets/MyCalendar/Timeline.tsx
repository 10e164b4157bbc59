import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { RowTouch } from 'App/Components/Lists/ListRow/RowTouch';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { hoursSlot } from 'App/I18n/DateHelper';
import { type EventPress, getHour } from 'App/Pages/Calendar/DayEvents';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Borders, Radius, Spacing } from 'App/Theme/Metrics';

import { type Chip, LANES } from './chips';

/** Measures of a timeline: `hour` and `start` lie along its hours, the others across them. */
interface TimelineLayout {
  isHorizontal: boolean;
  hour: number;
  /** Of midnight. */
  start: number;
  firstLane: number;
  lane: number;
}

const LANE_GAP = 8;
const HOURS = 24;

const horizontal = { isHorizontal: true, hour: 150, start: 20, firstLane: 36, lane: 80 };
const vertical = { isHorizontal: false, hour: 47.5, start: 28, firstLane: 56 };

/** Beside other widgets the hours run along the screen; on a page of its own they run down it, as wide as there is room. */
export const getTimelineLayout = (isHorizontal: boolean, width: number): TimelineLayout =>
  isHorizontal
    ? horizontal
    : { ...vertical, lane: (width - vertical.firstLane - Spacing.xs - (LANES - 1) * LANE_GAP) / LANES };

/** A place on the timeline, by hours since midnight and points across them. */
const toPlace = (
  { isHorizontal, hour, start }: TimelineLayout,
  { hours, length, across, extent }: { hours: number; length?: number; across: number; extent?: number },
): ViewStyle => {
  const along = start + hours * hour;
  const size = length && length * hour;
  return isHorizontal
    ? { start: along, width: size, top: across, height: extent }
    : { top: along, height: size, start: across, width: extent };
};

export const getTimelineLength = ({ hour, start }: TimelineLayout, chips: readonly Chip[]) =>
  start + Math.max(HOURS, ...chips.map(({ begin, length }) => begin + length)) * hour + Spacing.xs;

/** Screen readers hear the times of the events alone. */
const Hours = memo(({ layout }: { layout: TimelineLayout }) => {
  const { isHorizontal, firstLane } = layout;
  const line = { backgroundColor: ColorsHelper.get('color_border_neutral') };
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      {hoursSlot.map((label, hours) => (
        <View key={label} style={StyleSheet.absoluteFill}>
          <View
            style={[
              styles.line,
              line,
              toPlace(layout, { hours, across: firstLane - Spacing.xxs }),
              isHorizontal ? styles.down : styles.along,
            ]}
          />
          <TypographyText
            typography="subtitle"
            maxFontSizeMultiplier={1.2}
            numberOfLines={1}
            style={[styles.hour, toPlace(layout, { hours, across: Spacing.xs }), !isHorizontal && styles.onLine]}
          >
            {label}
          </TypographyText>
        </View>
      ))}
    </View>
  );
});
Hours.displayName = 'Hours';

interface TimelineProps extends EventPress {
  layout: TimelineLayout;
  chips: readonly Chip[];
  /** Hours since midnight, on the timeline of today. */
  now: number | undefined;
}

/** The hours of one day, with its events and the present time. */
export const Timeline = ({ layout, chips, now, toPress }: TimelineProps) => {
  const { isHorizontal, firstLane, lane } = layout;
  const length = getTimelineLength(layout, chips);
  const chipColors = {
    backgroundColor: ColorsHelper.get('color_accent_soft'),
    borderColor: ColorsHelper.get('color_chip_background_accent'),
  };
  const mark = { backgroundColor: ColorsHelper.get('color_border_accent_secondary') };
  return (
    <View style={isHorizontal ? { width: length, height: firstLane + LANES * (lane + LANE_GAP) } : { height: length }}>
      <Hours layout={layout} />
      {chips.map(({ event, ...chip }, place) => (
        <RowTouch
          // oxlint-disable-next-line react/no-array-index-key -- a platform may name two events alike
          key={place}
          onPress={toPress(event)}
          style={[
            styles.chip,
            !isHorizontal && styles.narrow,
            chipColors,
            toPlace(layout, {
              hours: chip.begin,
              length: chip.length,
              across: firstLane + chip.lane * (lane + LANE_GAP),
              extent: lane,
            }),
          ]}
        >
          <TypographyText typography="subtitle" numberOfLines={isHorizontal ? 2 : 1}>
            {event.sessionName}
          </TypographyText>
          <TypographyText
            typography="subtitle"
            color="secondary"
            numberOfLines={isHorizontal || chip.length < 1.5 ? 1 : 2}
          >
            {[getHour(event.start), getHour(event.end)].filter(Boolean).join(' - ')}
          </TypographyText>
        </RowTouch>
      ))}
      {now !== undefined && (
        <View
          style={[
            styles.line,
            mark,
            toPlace(layout, { hours: now, across: firstLane - Spacing.xs }),
            isHorizontal ? styles.nowDown : styles.nowAlong,
          ]}
        >
          <View style={[styles.dot, mark]} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { position: 'absolute', pointerEvents: 'none' },
  down: { width: Borders.size_border_sm, bottom: 0 },
  along: { height: Borders.size_border_sm, end: 0 },
  hour: { position: 'absolute' },
  // Its middle stands on the line of the hour.
  onLine: { marginTop: -10 },
  chip: {
    position: 'absolute',
    // What has no room is the end of the times, not the name.
    justifyContent: 'flex-start',
    overflow: 'hidden',
    paddingHorizontal: Spacing.xs,
    paddingVertical: Spacing.xxs,
    borderRadius: Radius.radius_default,
    borderWidth: Borders.size_border_md,
  },
  narrow: { paddingHorizontal: Spacing.xxs },
  nowDown: { width: 3, bottom: 0 },
  nowAlong: { height: 3, end: 0 },
  dot: { position: 'absolute', top: -2, start: -2, width: 7, height: 7, borderRadius: 4 },
});
