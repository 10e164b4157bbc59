import { View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { ClassroomSessionDate, SessionLocation } from 'App/Mappers/Course/sessionRecords';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { type GlyphName, Icons } from 'App/Theme/Icons';
import { Radius, Spacing } from 'App/Theme/Metrics';
import { toPlainText } from 'App/Utils/Basics/Html/toPlainText';

import { getBeginTime } from './timeTexts';

const Fact = ({ icon, text }: { icon: GlyphName; text: string | undefined }) =>
  text ? (
    <View style={getStyles().fact}>
      <FontIcon name={icon} size={14} color={ColorsHelper.get('color_icon_neutral')} />
      <TypographyText typography="subtitle" color="secondary" numberOfLines={1} style={getStyles().factText}>
        {text}
      </TypographyText>
    </View>
  ) : null;

interface EventRowProps {
  event: ClassroomSessionDate;
  location: SessionLocation | undefined;
  onPress: () => void;
}

export const EventRow = ({ event, location, onPress }: EventRowProps) => {
  const styles = getStyles();
  const description = toPlainText(event.description);
  const webText = t(location ? 'mobile.Web Event Available' : 'mobile.Web Event Only');
  return (
    <RippleTouchable onPress={onPress} testID={`event_${event.name}`} style={styles.row}>
      <View style={styles.texts}>
        <TypographyText typography="title_05" numberOfLines={1}>
          {event.name}
        </TypographyText>
        {description ? <TypographyText numberOfLines={3}>{description}</TypographyText> : null}
        <View style={styles.facts}>
          <Fact icon="time" text={getBeginTime(event)} />
          <Fact icon="pin" text={location?.name} />
          <Fact icon="videocam" text={event.webinarTool && webText} />
        </View>
      </View>
      <FontIcon name={Icons.get('chevron-right')} size={20} color={ColorsHelper.get('color_icon_neutral')} />
    </RippleTouchable>
  );
};

const getStyles = themedStyles(() => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xs,
    padding: Spacing.md,
    borderWidth: 1,
    borderRadius: Radius.radius_large,
    borderColor: ColorsHelper.get('color_border_neutral'),
  },
  texts: { flex: 1, minWidth: 0, gap: Spacing.xxs },
  // Three side by side would leave a phone a few letters of each.
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.md, rowGap: Spacing.xxs },
  fact: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxs, maxWidth: '100%' },
  factText: { flexShrink: 1 },
}));
