import { StyleSheet } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { dayjs } from 'App/I18n/dates';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { SlatePage } from 'App/Screens/PreLogin/shared/SlatePage';
import { Skeleton } from 'App/Skeleton/Skeleton';

import { useDeletionRequest } from '../shared/useDeletionRequest';

/** A request for deletion is waiting. From the next calendar day on the learner may send another. */
export const DeleteAccountScreen = ({ navigation }: ScreenProps<typeof Screen.DELETE_ACCOUNT>) => {
  const { sentOn, send, isSending } = useDeletionRequest();
  const maySend = sentOn?.isBefore(dayjs(), 'day') ?? false;
  return (
    <Skeleton
      type="Navigation"
      title={t('standard.Delete Account')}
      homeIcon="arrow-left"
      onHomePress={navigation.goBack}
    >
      <SlatePage
        slate={{
          type: 'svg',
          svg: 'Contacts',
          title: t('mobile.Waiting for your Admin to delete your account'),
          subtitle: t('mobile.You sent an account deletion request on {{date}}, Your request will be managed soon', {
            date: sentOn?.format('L') ?? '',
          }),
        }}
      >
        <Button.Raised
          fullWidth
          textStyle="uppercase"
          label={t('mobile.Send new request')}
          disabled={!maySend}
          loading={isSending}
          onPress={send}
        />
        {!maySend && (
          <TypographyText color="secondary" style={styles.note}>
            {`${t('mobile.You will be able to send a new request on')} ${sentOn?.add(1, 'day').format('L') ?? ''}`}
          </TypographyText>
        )}
      </SlatePage>
    </Skeleton>
  );
};

const styles = StyleSheet.create({ note: { textAlign: 'center' } });
