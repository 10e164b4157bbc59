import { useMemo, type PropsWithChildren } from 'react';
import { View } from 'react-native';

import { NothingHere } from 'App/Components/Feedback/LoadState';
import { ListNumericItem } from 'App/Components/Lists/ListNumericItem';
import { PieChart } from 'App/Components/Media/PieChart';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { ActivityOverview } from 'App/Mappers/ActivityOverview/records';
import { getBuiltInPageTitle } from 'App/Navigation/BuiltInPages';
import { composeChannelsPage, composeMyChannelPage } from 'App/Navigation/ContentRoutes';
import { BuiltInPageId } from 'App/Navigation/Screens';
import { LayoutColumn } from 'App/Pages/Layouts/LayoutColumn';
import { activityOverviewActions } from 'App/Store/ActivityOverview/actions';
import { ActivityOverviewReducerSelectors } from 'App/Store/ActivityOverview/selectors';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';
import { INVITATIONS_CHANNEL_ID } from 'App/Utils/Constants/sizes';

import { useWidgetData } from '../shared/useWidgetData';
import type { WidgetProps } from '../shared/Widget.types';
import { WidgetFrame } from '../shared/WidgetFrame';
import { WidgetState } from '../shared/WidgetState';

/** The channel names its page itself. */
const toInvitationsPage = () =>
  composeChannelsPage({ title: ' ', customChannelIds: [String(INVITATIONS_CHANNEL_ID)], shouldSetPageTitle: true });

const toMyChannelPage = () => composeMyChannelPage(getBuiltInPageTitle(BuiltInPageId.MY_CHANNEL_PAGEID) ?? '');

const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={getStyles().section}>
    <TypographyText typography="title_04" role="heading" aria-level={3} style={getStyles().title}>
      {title}
    </TypographyText>
    {children}
  </View>
);

const CoursesStatus = ({ courseEnrollments }: Pick<ActivityOverview, 'courseEnrollments'>) => {
  const { notStarted, inProgress, completed } = courseEnrollments;
  const ground = ColorsHelper.get('color_layout_surface');
  const data = useMemo(
    () => [
      { label: t('standard.Not started'), value: notStarted, color: ColorsHelper.graphicOn(ground, '#1192E8') },
      { label: t('standard.In progress'), value: inProgress, color: ColorsHelper.graphicOn(ground, '#005D5D') },
      { label: t('standard.Completed'), value: completed, color: ColorsHelper.graphicOn(ground, '#6929C4') },
    ],
    [ground, notStarted, inProgress, completed],
  );
  return (
    <Section title={t('widgets.Courses status')}>
      <PieChart data={data} totalLabel={t('learn.Courses')} />
    </Section>
  );
};

/** How far the learner's courses are, and what they and their colleagues have shared this week. */
export const ActivityOverviewWidget = (props: WidgetProps<'activityoverview'>) => {
  const { navigation, widgetTitle, social, coursesStatus } = props;
  const open = ({ name, params }: ReturnType<typeof composeMyChannelPage>) => navigation.push(name, params);
  const source = useWidgetData(props, {
    actions: activityOverviewActions,
    select: ActivityOverviewReducerSelectors.getEntry,
    query: { social },
  });
  const { data } = source;
  return (
    <WidgetFrame title={widgetTitle}>
      <LayoutColumn hasGround={source.data !== undefined}>
        {social || coursesStatus ? (
          <WidgetState source={source} isEmpty={!data}>
            {data && coursesStatus && <CoursesStatus courseEnrollments={data.courseEnrollments} />}
            {data && coursesStatus && social && <View style={getStyles().separator} />}
            {data && social && (
              <Section title={t('widgets.Social Activity')}>
                <ListNumericItem
                  avatarSize="md"
                  count={data.invitations}
                  title={t('app5813.Invitations')}
                  disabled={!data.invitationsChannelEnabled}
                  onPress={() => open(toInvitationsPage())}
                />
                <ListNumericItem
                  avatarSize="md"
                  count={data.newContributions}
                  title={t('mobile.This Week New Contributions')}
                  onPress={() => open(toMyChannelPage())}
                />
              </Section>
            )}
          </WidgetState>
        ) : (
          <NothingHere />
        )}
      </LayoutColumn>
    </WidgetFrame>
  );
};

const getStyles = themedStyles(() => ({
  section: { paddingVertical: Spacing.md },
  title: { paddingHorizontal: Spacing.md, paddingBottom: Spacing.xs },
  separator: { height: 1, marginHorizontal: Spacing.md, backgroundColor: ColorsHelper.get('color_border_neutral') },
}));
