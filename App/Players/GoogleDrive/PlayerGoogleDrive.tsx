import { StyleSheet, View } from 'react-native';

import * as LoApi from 'App/Api/LoApi';
import { RaisedButton } from 'App/Components/Buttons/Button';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';
import { useRequest } from 'App/Requests/useRequest';
import { platformCall } from 'App/Store/core/platformCall';
import { openGoogleUrl } from 'App/Utils/Device/GoogleApps';

import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { PlayerFrame } from '../shared/PlayerFrame';
import { PlayerNotice } from '../shared/PlayerNotice';

/** A document in Google Drive, which opens outside the app. */
export const PlayerGoogleDrive = ({ item, ...chrome }: CoursePlayerProps) => {
  const [askForAddress, isAsking] = useRequest(platformCall(LoApi.getGoogleDrive));
  const showNotice = useNotice();
  const open = async (url: string) => {
    if (!(await openGoogleUrl(url)))
      showNotice({
        content: t('mobile.This link is not supported by the mobile application'),
        button: t('standard.OK'),
      });
  };
  return (
    <PlayerFrame {...chrome} toolbar="upright">
      <PlayerNotice>
        <BlankSlate type="svg" svg="GoogleDrive" title={t('mobile.Content stored in Google Drive')} />
        <View style={styles.button}>
          <RaisedButton
            label={t('mobile.Open with Google Drive')}
            textStyle="uppercase"
            fullWidth
            loading={isAsking}
            testID="button-open_with_google_drive"
            onPress={() => askForAddress({ loId: item.id }, { onSuccess: (url) => void open(url) })}
          />
        </View>
      </PlayerNotice>
    </PlayerFrame>
  );
};

const styles = StyleSheet.create({ button: { width: '100%', maxWidth: 400 } });
