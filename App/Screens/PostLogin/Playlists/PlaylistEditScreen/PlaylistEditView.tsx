import { StyleSheet, View } from 'react-native';

import { TabBar } from 'App/Components/Bars/TabBar';
import { LoadState } from 'App/Components/Feedback/LoadState';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { type FormAction, FormFrame } from '../shared/FormFrame';
import { ChannelsTab } from './ChannelsTab';
import { ContentTab } from './ContentTab';
import { DetailsTab } from './DetailsTab';
import type { Draft } from './draft';
import { SlidingPanes } from './SlidingPanes';

export const DETAILS_TAB = 0;

interface PlaylistEditModel {
  /** None until the playlist has been read. */
  draft: Draft | undefined;
  onChange: (change: Partial<Draft>) => void;
  hasFailed: boolean;
  reload: () => void;
  tab: number;
  onChangeTab: (index: number) => void;
  isSaving: boolean;
  action: FormAction;
  onBackPress: () => void;
  onPressDelete: () => void;
  /** None where the platform keeps playlists out of channels. */
  onPressAssign: (() => void) | undefined;
}

export const PlaylistEditView = ({ draft, onChange, isSaving, ...model }: PlaylistEditModel) => (
  <FormFrame
    title={t('app5813.Edit Playlist')}
    action={model.action}
    onHomePress={model.onBackPress}
    disableHomePress={isSaving}
    onLoading={isSaving}
  >
    <TabBar
      tabs={[t('standard.Details'), t('standard.Content'), t('standard.Channels')]}
      selectedTab={model.tab}
      onChangeTab={model.onChangeTab}
    />
    {/* What is changed while the playlist is being saved would be lost. */}
    <View style={[styles.body, isSaving && styles.saving, { borderColor: ColorsHelper.get('color_border_neutral') }]}>
      {draft ? (
        <SlidingPanes index={model.tab}>
          <DetailsTab draft={draft} onChange={onChange} isSaving={isSaving} onPressDelete={model.onPressDelete} />
          <ContentTab draft={draft} onChange={onChange} />
          <ChannelsTab draft={draft} onChange={onChange} onPressAssign={model.onPressAssign} />
        </SlidingPanes>
      ) : (
        <LoadState status={model.hasFailed ? 'failed' : 'loading'} isEmpty onTryAgain={model.reload} />
      )}
    </View>
  </FormFrame>
);

const styles = StyleSheet.create({
  body: { flex: 1, borderTopWidth: 1 },
  saving: { pointerEvents: 'none' },
});
