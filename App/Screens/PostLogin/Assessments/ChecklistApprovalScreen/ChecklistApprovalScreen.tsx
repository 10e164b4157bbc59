import { useState } from 'react';
import { View } from 'react-native';

import * as ChecklistApi from 'App/Api/ChecklistApi';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { KeyboardAvoidingContainer } from 'App/Components/Frames/KeyboardAvoidingContainer';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useRequest } from 'App/Requests/useRequest';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { useLeave } from 'App/Skeleton/useLeave';
import { useUnsentWork } from 'App/Skeleton/useUnsentWork';
import { platformCall } from 'App/Store/core/platformCall';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Radius, Spacing } from 'App/Theme/Metrics';

import { BareTextInput } from '../shared/BareTextInput';
import { useLaunchRefresh } from '../shared/useLaunchRefresh';

const approving = {
  title: 'standard.Approve Checklist',
  action: 'transcripts.Approve',
  explanation:
    'mobile.This checklist will still be available to the user who completed it, allowing him/her to view the responses he/she gave and the notes you added during the approval step',
  result: 'standard.You approved this checklist',
} as const;

const rejecting = {
  title: 'standard.Reject Checklist',
  action: 'transcripts.Reject',
  explanation:
    'mobile.This checklist will still be available to the user who completed it, allowing him/her to correct the responses he/she gave and read the notes you added Once corrected, the user can submit again the checklist for your approval',
  result: 'standard.You rejected this checklist',
} as const;

/** The approver's decision, with a note for whoever has filled in the checklist. */
export const ChecklistApprovalScreen = ({ route }: ScreenProps<typeof Screen.CHECKLIST_APPROVAL_SCREEN>) => {
  const { checklistId, loId, isApproveMode } = route.params;
  const styles = getStyles();
  const texts = isApproveMode ? approving : rejecting;
  const leave = useLeave();
  const tell = useTell();
  const [message, setMessage] = useState('');
  const [decide, isDeciding] = useRequest(platformCall(ChecklistApi.approveRejectSingleChecklist), {
    onDone: useLaunchRefresh(loId),
  });
  const askFirst = useUnsentWork(message !== '', { isSending: isDeciding });
  const onSuccess = () => {
    leave();
    tell(t(texts.result));
  };

  return (
    <Skeleton
      type="Navigation"
      title={t(texts.title)}
      homeIcon="close"
      onHomePress={() => askFirst(leave)}
      onLoading={isDeciding}
      actions={[
        {
          type: ToolbarActionType.SIMPLE_ACTION,
          label: t(texts.action),
          disabled: isDeciding,
          onPress: () => decide({ checklistId, message, isApproveMode }, { onSuccess }),
        },
      ]}
      backgroundColor={ColorsHelper.get('color_layout_surface')}
    >
      <KeyboardAvoidingContainer>
        <View style={styles.column}>
          <View style={styles.explanation}>
            <TypographyText color="secondary">{t(texts.explanation)}</TypographyText>
          </View>
          <TypographyText typography="title_05" aria-hidden>
            {t('standard._NOTES')}
          </TypographyText>
          <BareTextInput
            aria-label={t('standard._NOTES')}
            multiline
            autoCorrect
            value={message}
            onChangeText={setMessage}
            style={styles.notes}
          />
        </View>
      </KeyboardAvoidingContainer>
    </Skeleton>
  );
};

const getStyles = themedStyles(() => ({
  column: {
    flex: 1,
    width: '100%',
    maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH,
    alignSelf: 'center',
    gap: Spacing.xs,
    padding: Spacing.md,
  },
  // Above the keyboard of a small phone the explanation gives way to the field.
  explanation: { flexShrink: 1, marginBottom: Spacing.xs, overflow: 'hidden' },
  notes: {
    minHeight: 88,
    padding: Spacing.sm,
    textAlignVertical: 'top',
    borderWidth: 1,
    borderRadius: Radius.radius_default,
    borderColor: ColorsHelper.get('color_border_control'),
  },
}));
