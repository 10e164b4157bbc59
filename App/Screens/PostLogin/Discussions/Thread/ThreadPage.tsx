import { useEffect, useRef, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Button, type ButtonProps } from 'App/Components/Buttons/Button';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { LoadFailure } from 'App/Components/Feedback/LoadState';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { PullToRefresh } from 'App/Components/Lists/PullToRefresh';
import { steady } from 'App/Components/shared/steady';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { countItems } from 'App/I18n/counts';
import { t } from 'App/I18n/i18n';
import type { CommentItem, CommentOwner } from 'App/Mappers/Comments/records';
import { Spacing } from 'App/Theme/Metrics';
import type { PageStatus } from 'App/Utils/Errors/Failure';

import { isUnconfirmed } from '../shared/itemRules';
import { Section } from '../shared/Section';
import { CommentItemsList } from './CommentItemsList';
import type { Discussion } from './useDiscussion';

export interface ThreadPageModel {
  /** Stands above the list and scrolls with it. */
  head?: ReactNode;
  /** `ready` as soon as there is a list to show, whatever later fetches do. */
  status: PageStatus | 'offline';
  items: readonly CommentItem[];
  /** Who asked, when the items are the answers to one question. */
  parentOwner?: CommentOwner;
  emptyTitle: string;
  /** Orders or filters the list. */
  listButton: Pick<ButtonProps, 'label' | 'theme' | 'onPress'>;
  isRefreshing?: boolean;
  onRefresh?: () => void;
  onLinkPress?: (url: string) => void;
  onLoad: () => void;
  /** Repeats a load that has failed, where that is not simply `onLoad`. */
  onTryAgain?: () => void;
}

interface ThreadPageProps extends ThreadPageModel, Pick<Discussion, 'itemProps'> {
  onPressListButton: ButtonProps['onPress'];
}

const Threads = (props: ThreadPageProps) => {
  const { status, items } = props;
  if (status === 'loading') return <ListLoader rows={6} rowHeight={88} />;
  if (status === 'refused') return null;
  if (status === 'failed') return <LoadFailure isInline onTryAgain={props.onTryAgain ?? props.onLoad} />;
  if (status === 'offline')
    return (
      <View style={styles.slate}>
        <BlankSlate type="svg" svg="InternetLost" title={t('mobile.No internet connection')} />
      </View>
    );
  return (
    <>
      <View style={styles.header}>
        <TypographyText color="secondary" numberOfLines={1} testID="comment-count" style={styles.count}>
          {countItems(items.length)}
        </TypographyText>
        <Button.Text
          {...props.listButton}
          onPress={props.onPressListButton}
          icon="chevron-down"
          hasRightIcon
          testID="comment-sort"
        />
      </View>
      {items.length ? (
        <CommentItemsList
          {...props.itemProps}
          items={items}
          parentOwner={props.parentOwner}
          onLinkPress={props.onLinkPress}
        />
      ) : (
        <View style={styles.slate}>
          <BlankSlate
            type="svg"
            svg="Hello"
            title={props.emptyTitle}
            subtitle={t('mobile.Be the first to leave your feedback')}
          />
        </View>
      )}
    </>
  );
};

const onePage = ['page'];

/** All that scrolls. It stays as it is while a text is typed below it. */
export const ThreadPage = steady((props: ThreadPageProps) => {
  const { items, onRefresh } = props;
  const list = useRef<FlatList>(null);
  // What the learner has just written comes into view.
  const newPlace = items.findIndex(isUnconfirmed);
  useEffect(() => {
    if (newPlace === 0) list.current?.scrollToOffset({ offset: 0 });
    else if (newPlace > 0) list.current?.scrollToEnd();
  }, [newPlace]);

  return (
    <FlatList
      ref={list}
      testID="discussion"
      data={onePage}
      keyExtractor={String}
      renderItem={() => (
        <>
          {props.head ? <Section>{props.head}</Section> : null}
          <Section hasLine={!!props.head} style={styles.threads}>
            <Threads {...props} />
          </Section>
        </>
      )}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      refreshControl={onRefresh && <PullToRefresh refreshing={props.isRefreshing ?? false} onRefresh={onRefresh} />}
    />
  );
});

const styles = StyleSheet.create({
  threads: { paddingTop: Spacing.xs, paddingBottom: Spacing.xl },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingStart: Spacing.md,
    paddingEnd: Spacing.xxs,
    paddingBottom: Spacing.xs,
  },
  count: { flexShrink: 1 },
  slate: { paddingTop: Spacing.xl },
});
