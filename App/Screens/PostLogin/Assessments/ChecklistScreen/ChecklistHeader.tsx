import { View } from 'react-native';

import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { ChecklistDetail } from 'App/Mappers/Checklist/records';
import { UserChecklistListItem } from 'App/Pages/Checklists/UserChecklistListItem';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

import { ApproverChecklistListItem } from '../shared/ApproverChecklistListItem';

interface ChecklistHeaderProps {
  item: ChecklistDetail;
  loggedUserId: string;
  onPressHistory: () => void;
}

/** The people who have a part in the checklist, and what it is about. */
export const ChecklistHeader = ({ item, loggedUserId, onPressHistory }: ChecklistHeaderProps) => {
  const styles = getStyles();
  const { approval, checklist } = item;
  return (
    <>
      <View style={styles.people}>
        <UserChecklistListItem checklistItem={item} loggedUserId={loggedUserId} isHeader />
        {approval && (
          <ApproverChecklistListItem
            approver={approval.approver}
            attempt={approval.attempts[0]}
            loggedUserId={loggedUserId}
            hasLine
          />
        )}
        {approval && approval.attempts.length > 1 && (
          <View style={styles.history}>
            <ListSimpleItem type="custom" title={t('mobile.Approval History')} onPress={onPressHistory} />
          </View>
        )}
      </View>
      <View style={styles.about}>
        <TypographyText typography="title_03" role="heading">
          {checklist.title}
        </TypographyText>
        {checklist.description.trim() !== '' && <TypographyText>{checklist.description}</TypographyText>}
      </View>
    </>
  );
};

const getStyles = themedStyles(() => ({
  people: {
    borderWidth: 1,
    borderRadius: Radius.radius_large,
    borderColor: ColorsHelper.get('color_border_neutral'),
    backgroundColor: ColorsHelper.get('color_layout_surface'),
    overflow: 'hidden',
  },
  history: { borderTopWidth: 1, borderTopColor: ColorsHelper.get('color_border_neutral') },
  about: { gap: Spacing.xs, marginTop: Spacing.xs },
}));
