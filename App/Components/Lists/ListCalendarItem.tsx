import { StyleSheet, View } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { BadgeStatus, toBadgeStatus } from '../Feedback/Badge';
import { CheckMark } from '../Inputs/Choice/marks';
import { CalendarAvatar } from '../Media/CalendarAvatar';
import type { CalendarAvatarProps } from '../Media/CalendarAvatar';
import { steady } from '../shared/steady';
import { TypographyText } from '../Text/TypographyText';
import { RowActions } from './ListRow/RowActions';
import type { RowActionInputs } from './ListRow/RowActions';
import { rowStyles } from './ListRow/rowStyles';
import { RowTouch } from './ListRow/RowTouch';

export interface ListCalendarItemProps extends RowActionInputs {
  type?: 'text' | 'select' | 'action';
  date: CalendarAvatarProps['date'];
  title?: string;
  warning?: string;
  description?: string;
  /** Any word puts the reader on the waiting list. */
  badge?: string;
  onPressMain?: () => void;
  selected?: boolean;
  disabled?: boolean;
}

export const ListCalendarItem = steady((props: ListCalendarItemProps) => {
  const {
    type = 'text',
    date,
    title,
    warning,
    description,
    badge,
    onPressMain,
    selected = false,
    disabled = false,
  } = props;
  const status = badge ? toBadgeStatus('waiting') : undefined;
  return (
    <View
      testID="container-label"
      style={[
        rowStyles.row,
        styles.row,
        { backgroundColor: ColorsHelper.get('color_layout_surface') },
        disabled && rowStyles.disabled,
      ]}
    >
      <RowTouch
        role={type === 'select' ? 'checkbox' : 'button'}
        checked={selected}
        disabled={disabled}
        onPress={onPressMain}
        testID={`item_${title ?? ''}`}
        style={[rowStyles.main, type === 'action' && rowStyles.beforeActions]}
      >
        <View testID="avatar-container-label">
          <CalendarAvatar date={date} />
        </View>
        <View style={styles.texts}>
          {status ? (
            <View style={styles.badge}>
              <BadgeStatus {...status} testID="badge-label" />
            </View>
          ) : null}
          {title ? (
            <TypographyText typography="title_05" numberOfLines={2} testID={`item_title_${title}`}>
              {title}
            </TypographyText>
          ) : null}
          {warning ? (
            <TypographyText typography="subtitle" numberOfLines={2} testID={`item_warning_${warning}`} color="error">
              {warning}
            </TypographyText>
          ) : null}
          {description ? (
            <TypographyText
              typography="subtitle"
              numberOfLines={3}
              testID={`item_description_${description}`}
              color="secondary"
            >
              {description}
            </TypographyText>
          ) : null}
        </View>
        {type === 'select' ? (
          <View testID="checkbox-container-label">
            <CheckMark on={selected} />
          </View>
        ) : null}
      </RowTouch>
      {type === 'action' ? (
        <View testID={`item_${title ?? ''}_right_action`}>
          <RowActions {...props} id={`item_${title ?? ''}`} hasLine={false} />
        </View>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 92 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  badge: { marginBottom: 2 },
});
