import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RaisedButton } from 'App/Components/Buttons/Button';
import { ProgressBar } from 'App/Components/Feedback/ProgressBar';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { LOStatus } from 'App/Mappers/Course/statuses';
import { fixIOSDocumentPath, toStoredUri } from 'App/Offline/Database/DbMappers';
import { useRequest } from 'App/Requests/useRequest';
import { downloadFileRequest } from 'App/Store/Download/actions';
import { DownloadReducerSelectors } from 'App/Store/Download/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';
import { bytesToSize } from 'App/Utils/Basics/SizeFormat';
import { getFileExtension } from 'App/Utils/Device/FileHelpers';
import { ShareHelper } from 'App/Utils/Device/SharingHelpers';
import { toFraction } from 'App/Utils/Device/transfers';

import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { PlayerFrame } from '../shared/PlayerFrame';
import { PlayerNotice } from '../shared/PlayerNotice';

const ViewButton = ({ uri }: { uri: string }) => (
  <RaisedButton
    label={t('standard.View')}
    textStyle="uppercase"
    fullWidth
    testID="view"
    onPress={() => void ShareHelper.openFile(uri)}
  />
);

const DownloadButton = (props: { loading?: boolean; onPress: () => void }) => (
  <RaisedButton label={t('standard._DOWNLOAD')} textStyle="uppercase" fullWidth testID="download" {...props} />
);

type ControlProps = Pick<CoursePlayerProps, 'item' | 'trackLo' | 'onTrackDB'>;

/** The file came with its course, so "Download" only completes the object. */
const StoredFileControl = ({ item, trackLo, onTrackDB, path }: ControlProps & { path: string }) => {
  const [isTaken, setIsTaken] = useState(item.status === LOStatus.COMPLETED);
  const take = () => {
    onTrackDB({ trackStatus: LOStatus.COMPLETED });
    trackLo({ status: LOStatus.COMPLETED });
    setIsTaken(true);
  };
  return isTaken ? <ViewButton uri={path && toStoredUri(path)} /> : <DownloadButton onPress={take} />;
};

const RemoteFileControl = ({ item, onTrackDB, fileName }: ControlProps & { fileName: string }) => {
  const [download, isAsking] = useRequest(downloadFileRequest);
  const userId = useAppSelector(SessionReducerSelectors.getLoggedUserId);
  const running = useAppSelector((state) => DownloadReducerSelectors.getSlice(state).downloadProgress[item.id]);
  const saved = useAppSelector((state) => DownloadReducerSelectors.getSlice(state).downloadFileCompleted[item.id]);
  if (running) {
    return (
      <ProgressBar
        progress={toFraction({ transferred: running.progress, total: running.size })}
        height={6}
        color={ColorsHelper.get('color_accent_primary')}
        trackColor={ColorsHelper.get('color_border_neutral')}
      />
    );
  }
  if (saved?.userId === userId && item.status === LOStatus.COMPLETED)
    return <ViewButton uri={fixIOSDocumentPath(saved.downloadPath)} />;
  const start = () => {
    onTrackDB({ trackStatus: LOStatus.COMPLETED });
    download(item.courseId, item.id, fileName);
  };
  return <DownloadButton loading={isAsking} onPress={start} />;
};

/** A document that the learner takes to the device and opens in another app. */
export const PlayerFile = (props: CoursePlayerProps) => {
  const { title, item, embeddableLo } = props;
  const stored = item.currentResourceItem?.metadata;
  const { fileName = '', fileSize = '' } = stored ?? embeddableLo ?? {};
  const extension = getFileExtension(fileName);
  const name = extension ? `${title}.${extension}` : title;
  const bytes = Number.parseInt(String(fileSize), 10);
  const size = bytesToSize(bytes);

  return (
    <PlayerFrame {...props}>
      <PlayerNotice>
        <FontIcon name="file" size={52} color={ColorsHelper.get('color_icon_neutral')} />
        <View style={styles.texts}>
          <TypographyText typography="title_04" style={styles.text} testID={`file-${name}`}>
            {name}
          </TypographyText>
          {bytes >= 0 && (
            <TypographyText typography="subtitle" color="secondary" testID={`filesize-${size}`}>
              {size}
            </TypographyText>
          )}
        </View>
        <View style={styles.control}>
          {stored ? (
            <StoredFileControl {...props} path={stored.fileUrl ?? ''} />
          ) : (
            <RemoteFileControl {...props} fileName={fileName} />
          )}
        </View>
      </PlayerNotice>
    </PlayerFrame>
  );
};

const styles = StyleSheet.create({
  texts: { alignItems: 'center', gap: Spacing.xxs, maxWidth: '100%', paddingHorizontal: Spacing.xs },
  text: { textAlign: 'center', maxWidth: '100%' },
  // As high as a button, so that nothing moves while the bar stands in its place.
  control: { width: 240, minHeight: 48, justifyContent: 'center' },
});
