import { StyleSheet, View } from 'react-native';

import { BottomAction } from 'App/Components/Buttons/BottomAction';
import { RaisedButton, TextButton } from 'App/Components/Buttons/Button';
import { SpinnerRing } from 'App/Components/Feedback/Spinner';
import { useAnnouncement } from 'App/Components/hooks/useAnnouncement';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { SaveStatus } from 'App/Store/Checklist/slice';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

const SIGN = 16;

const SaveSign = ({ status }: { status: SaveStatus }) => {
  if (status === 'failed') return <FontIcon name="alert" size={SIGN} color={ColorsHelper.get('color_icon_error')} />;
  if (status === 'saved') return <FontIcon name="check-circle" size={SIGN} />;
  return <SpinnerRing size={SIGN} thickness={2} />;
};

const SaveIndicator = ({ status }: { status: SaveStatus | undefined }) => {
  const failure = status === 'failed' ? t('standard.Error while saving your changes') : undefined;
  useAnnouncement(failure);
  return (
    <View testID={`save-${status ?? 'none'}`} style={styles.indicator}>
      {status && (
        <>
          <SaveSign status={status} />
          <TypographyText typography="subtitle" color={failure ? 'error' : 'secondary'} style={styles.indicatorText}>
            {failure ?? t('standard.Automatically saved')}
          </TypographyText>
        </>
      )}
    </View>
  );
};

export const SendBar = ({ status, onSend }: { status: SaveStatus | undefined; onSend: () => void }) => (
  <BottomAction.Bar>
    <SaveIndicator status={status} />
    <View style={styles.send}>
      <RaisedButton
        label={t('standard.Send Checklist')}
        textStyle="uppercase"
        fullWidth
        disabled={status === 'sending'}
        onPress={onSend}
      />
    </View>
  </BottomAction.Bar>
);

export const ApproverBar = ({ onDecide }: { onDecide: (isApproveMode: boolean) => void }) => (
  <BottomAction.Bar>
    <View style={styles.half}>
      <TextButton
        label={t('transcripts.Reject')}
        theme="alert"
        textStyle="uppercase"
        fullWidth
        onPress={() => onDecide(false)}
      />
    </View>
    <View style={styles.half}>
      <RaisedButton label={t('transcripts.Approve')} textStyle="uppercase" fullWidth onPress={() => onDecide(true)} />
    </View>
  </BottomAction.Bar>
);

const styles = StyleSheet.create({
  indicator: { flexGrow: 1, flexBasis: 128, flexDirection: 'row', alignItems: 'center', gap: Spacing.xs },
  indicatorText: { flexShrink: 1 },
  // Below the indicator where there is no room beside it.
  send: { flexGrow: 1 },
  half: { flex: 1 },
});
