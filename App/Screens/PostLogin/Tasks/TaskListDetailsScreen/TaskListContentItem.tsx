import { StyleSheet, View } from 'react-native';

import { toTaskListBadge } from 'App/Components/Feedback/Badge';
import { toShortDate } from 'App/I18n/DateHelper';
import { isExpired } from 'App/I18n/DeadlineHelpers';
import { t, type TranslationKey } from 'App/I18n/i18n';
import type { TaskCourse } from 'App/Mappers/TaskList/records';
import { CardText, InfoLine, type Notice, Rating } from 'App/Pages/Cards/CardTexts';
import { RowFrame } from 'App/Pages/Cards/RowFrame';
import { useLayoutParams } from 'App/Pages/Layouts/useLayoutParams';
import { Spacing } from 'App/Theme/Metrics';
import { getPlaceholderImage } from 'App/Theme/ThumbnailHelper';
import { getOwn } from 'App/Utils/Basics/getOwn';
import { capitalize } from 'App/Utils/Basics/TextHelpers';

const typeLabels: Record<string, TranslationKey> = {
  classroom: 'standard._CLASSROOM',
  webinar: 'standard.Webinar',
  elearning: 'standard._ELEARNING',
  learning_plan: 'standard.Learning Plan',
};

const toDescription = ({ langCode, type }: TaskCourse) => {
  const label = getOwn(typeLabels, type);
  return [langCode.toUpperCase(), label ? t(label) : capitalize(type)].filter(Boolean).join(' | ');
};

const toNotice = (endDate: string | undefined, hasExpired: boolean): Notice | undefined => {
  if (hasExpired) return { text: t('standard.Expired'), color: 'color_typography_error' };
  if (!endDate) return undefined;
  const text = t('standard.Expires on {date}', { date: toShortDate(endDate) });
  return { text, color: 'color_typography_secondary' };
};

/** The row of a course or a learning plan. What has expired can't be opened any more. */
export const TaskListContentItem = ({ item, onPress }: { item: TaskCourse; onPress: () => void }) => {
  const { name, type, status, imageUrl, rating, endDate } = item;
  const { widgetWidth } = useLayoutParams();
  const hasExpired = isExpired(endDate);
  const picture = getPlaceholderImage(type);
  return (
    <View style={styles.row}>
      <RowFrame
        width={widgetWidth}
        title={name}
        headerImage={imageUrl ? { uri: imageUrl, fallback: picture } : picture}
        typeIcon=""
        typeLabel=""
        badge={toTaskListBadge(status)}
        isLocked={hasExpired || status === 'locked'}
        disabled={hasExpired}
        notice={toNotice(endDate, hasExpired)}
        info={
          <InfoLine wraps>
            {rating === undefined ? null : <Rating value={rating} />}
            <CardText>{toDescription(item)}</CardText>
          </InfoLine>
        }
        onPress={onPress}
      />
    </View>
  );
};

const styles = StyleSheet.create({ row: { paddingVertical: Spacing.sm } });
