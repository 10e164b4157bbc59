import { ScrollView, StyleSheet } from 'react-native';

import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

import { ApproverChecklistListItem } from '../shared/ApproverChecklistListItem';

/** Every time that a checklist was sent for approval, and what became of it. */
export const ChecklistApprovalHistoryScreen = ({
  navigation,
  route,
}: ScreenProps<typeof Screen.CHECKLIST_APPROVAL_HISTORY>) => {
  const { approval } = route.params.checklist;
  const loggedUserId = useAppSelector(SessionReducerSelectors.getLoggedUserId) ?? '';
  return (
    <Skeleton
      type="Navigation"
      title={t('mobile.Approval History')}
      homeIcon="arrow-left"
      onHomePress={navigation.goBack}
      backgroundColor={ColorsHelper.get('color_layout_surface')}
    >
      <ScrollView tabIndex={0} bounces={false} contentContainerStyle={styles.column}>
        {approval?.attempts.map((attempt) => (
          <ApproverChecklistListItem
            key={`${attempt.submissionDate} ${attempt.status}`}
            approver={approval.approver}
            attempt={attempt}
            loggedUserId={loggedUserId}
          />
        ))}
      </ScrollView>
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  column: {
    width: '100%',
    maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH,
    alignSelf: 'center',
    paddingTop: Spacing.sm,
    paddingBottom: Spacing.lg,
  },
});
