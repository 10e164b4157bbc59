import { BadgeStatus, toChecklistBadge } from 'App/Components/Feedback/Badge';
import { TypographyText } from 'App/Components/Text/TypographyText';
import type { MyChecklistItem } from 'App/Mappers/Checklist/records';
import { DeviceInfo } from 'App/Platform/DeviceInfo';

import { PersonRow, UserAvatar } from './PersonRow';
import { getApprovalLine, getDateLine, getObservationLine } from './rowTexts';

interface UserChecklistListItemProps {
  checklistItem: MyChecklistItem;
  loggedUserId: string;
  /** On the checklist's own screen, where the title and the approver's row follow below. */
  isHeader?: boolean;
}

/** Who is observed by whom, and where the checklist stands. */
export const UserChecklistListItem = ({ checklistItem: item, loggedUserId, isHeader }: UserChecklistListItemProps) => {
  const { evaluated, evaluator, checklist } = item;
  const approvalLine = isHeader ? undefined : getApprovalLine(item, loggedUserId);
  const observation = getObservationLine(item);
  const date = getDateLine(item);
  return (
    <PersonRow
      user={evaluated}
      mark={evaluator.id !== evaluated.id && <UserAvatar user={evaluator} size={DeviceInfo.isTablet ? 'sm' : 'xs'} />}
      line={isHeader && item.approval ? 'below' : undefined}
    >
      <BadgeStatus {...toChecklistBadge(item.status)} />
      {approvalLine ? <TypographyText typography="subtitle">{approvalLine}</TypographyText> : null}
      {!isHeader && checklist.title ? <TypographyText typography="title_05">{checklist.title}</TypographyText> : null}
      {observation ? (
        <TypographyText typography="subtitle" color="secondary">
          {observation}
        </TypographyText>
      ) : null}
      <TypographyText typography="subtitle" color={date.isDeadline ? 'error' : 'secondary'}>
        {date.text}
      </TypographyText>
    </PersonRow>
  );
};
