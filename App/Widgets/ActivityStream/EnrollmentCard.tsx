import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { InfoLabel } from 'App/Components/Text/InfoLabel';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { countCourses } from 'App/I18n/counts';
import { castDateToDeviceUtc } from 'App/I18n/DateHelper';
import { Labels } from 'App/I18n/Labels';
import type { EnrollmentActivity } from 'App/Mappers/ActivityStream/records';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { Icons } from 'App/Theme/Icons';
import { Spacing } from 'App/Theme/Metrics';

import { FeedCard } from '../shared/FeedCard';
import { CardPicture } from './CardPicture';
import { toEnrollmentHeader } from './cardRules';

interface EnrollmentCardProps {
  item: EnrollmentActivity;
  navigation: Pick<ScreenNavigation, 'push'>;
}

/** Who was enrolled into which course or learning plan. */
export const EnrollmentCard = memo(({ item, navigation }: EnrollmentCardProps) => {
  const user = useAppSelector(SessionReducerSelectors.getLoggedUser);
  const { contentId = '', contentType, numberOfCourses, sessionDateBegin } = item;
  const isPlan = contentType === 'learning_plan';
  const open = () =>
    isPlan
      ? navigation.push(Screen.LEARNING_PLAN, { learningPlanId: contentId })
      : navigation.push(Screen.COURSE_SCREEN, { courseId: contentId });
  return (
    <FeedCard testID={`enrollment-${item.id}`}>
      <RippleTouchable onPress={open}>
        <ListAvatarItem {...toEnrollmentHeader(item, user)} />
        <CardPicture uri={item.imageUrl} kind={item.courseType} />
        <View style={styles.footer}>
          <TypographyText typography="title_04">{item.name}</TypographyText>
          {sessionDateBegin ? (
            <TypographyText typography="subtitle" color="secondary">
              {castDateToDeviceUtc(sessionDateBegin, 'dddd, LL')}
            </TypographyText>
          ) : null}
          {!isPlan || numberOfCourses ? (
            <View style={styles.kind}>
              <InfoLabel icon={Icons.get(contentType)} label={Labels.get('my-course', contentType)} />
              {isPlan && (
                <TypographyText typography="subtitle" color="secondary">
                  {countCourses(numberOfCourses ?? 0)}
                </TypographyText>
              )}
            </View>
          ) : null}
        </View>
      </RippleTouchable>
    </FeedCard>
  );
});

const styles = StyleSheet.create({
  footer: { gap: Spacing.xs, padding: Spacing.md },
  kind: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.md },
});
