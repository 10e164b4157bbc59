import { FlatList, StyleSheet, View } from 'react-native';

import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { LoadState } from 'App/Components/Feedback/LoadState';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { t, type TranslationKey } from 'App/I18n/i18n';
import { MentionType } from 'App/Mappers/Comments/records';
import { Spacing } from 'App/Theme/Metrics';

import type { MentionInput } from './useMention';

const types = [
  [MentionType.Channel, 'group'],
  [MentionType.Asset, 'asset'],
  [MentionType.User, 'user-add'],
] as const;

const titles: Record<MentionType, TranslationKey> = {
  channel: 'mobile.Mention a Channel',
  asset: 'mobile.Mention an Asset',
  user: 'mobile.Mention a User',
};

export const getMentionTitle = (type: MentionType): string => t(titles[type]);

export const MentionTypes = ({ input }: { input: MentionInput }) =>
  types.map(([mentionType, icon]) => (
    <ListSimpleItem
      key={mentionType}
      type="badge"
      title={getMentionTitle(mentionType)}
      leftIcon={icon}
      badge={`mention_${mentionType}`}
      onPress={() => input.onEvent({ type: 'typeChosen', mentionType })}
    />
  ));

/** What the search has found. The list stays while the next one is looked up. */
export const MentionItems = ({ input: { items, status, tryAgain, onEvent } }: { input: MentionInput }) => (
  <FlatList
    data={items}
    keyExtractor={({ id, label }) => `${id}-${label}`}
    renderItem={({ item }) => (
      <ListSimpleItem title={item.label} onPress={() => onEvent({ type: 'itemChosen', item })} />
    )}
    ListEmptyComponent={
      <View style={styles.empty}>
        <LoadState
          isEmpty
          isCompact
          status={status}
          onTryAgain={tryAgain}
          outline={<ListLoader rows={3} rowHeight={56} />}
          empty={<BlankSlate type="svg" svg="NoItemFound" title={t('app5813.No results found')} />}
        />
      </View>
    }
    keyboardShouldPersistTaps="always"
    showsVerticalScrollIndicator={false}
    style={styles.list}
  />
);

const styles = StyleSheet.create({ list: { flex: 1 }, empty: { paddingTop: Spacing.xs } });
