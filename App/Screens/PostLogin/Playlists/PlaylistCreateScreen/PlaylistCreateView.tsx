import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { FormScroll } from 'App/Components/Frames/FormScroll';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';

import { Options, type PlaylistTexts, TextFields } from '../shared/fields';
import { type FormAction, FormFrame } from '../shared/FormFrame';

export type Visibility = 'public' | 'private';

interface PlaylistCreateModel {
  texts: PlaylistTexts;
  onChange: (change: Partial<PlaylistTexts>) => void;
  /** None where the platform keeps playlists out of channels. */
  visibility: Visibility | undefined;
  onSelectVisibility: (visibility: Visibility) => void;
  isLoading: boolean;
  action: FormAction;
  onBackPress: () => void;
}

export const PlaylistCreateView = ({ visibility, isLoading, ...model }: PlaylistCreateModel) => (
  <FormFrame
    title={t('mobile.New Playlist')}
    action={model.action}
    onHomePress={model.onBackPress}
    onLoading={isLoading}
  >
    {!visibility && (
      <InlineNotification
        type="alert"
        title={t('standard.Playlist visibility')}
        subtitle={t(
          'mobile.This playlist is visible to you only and you cannot publish it in channels due to your platform visibility settings',
        )}
      />
    )}
    <FormScroll>
      <TypographyText typography="title_04" role="heading">
        {t('standard.Details')}
      </TypographyText>
      <TextFields texts={model.texts} onChange={model.onChange} disabled={isLoading} isNew />
      {visibility && (
        <Options
          title={t('standard.Playlist visibility')}
          value={visibility}
          onSelect={model.onSelectVisibility}
          disabled={isLoading}
          options={[
            {
              value: 'public',
              label: t('app5813.Public'),
              description: t(
                'mobile.You will have to select one or more channels where you would like to publish your playlist',
              ),
            },
            {
              value: 'private',
              label: t('advice._YOUONLY'),
              description: t(
                'mobile.Save this playlist to My Channel, It will be visible only to yourself and will not appear in the search results of other users',
              ),
            },
          ]}
        />
      )}
    </FormScroll>
  </FormFrame>
);
