import { useCallback, useMemo, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { FlowList } from 'App/Components/Lists/FlowList';
import { minHeightListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { countItems } from 'App/I18n/counts';
import { t } from 'App/I18n/i18n';
import type { CourseTreeNode } from 'App/Mappers/Course/records';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { Spacing } from 'App/Theme/Metrics';

import type { CourseBodyProps } from './CourseVisit.types';
import { getDownloadOffer } from './downloadRules';
import { FolderRow, ObjectRow } from './ObjectRow';
import { getVisibleRows, toggleFolder, type TreeRow } from './objectRules';

const getKey = ({ node }: TreeRow) => node.loId;

const ObjectList = ({ visit: { course, rules, isAnEnrolledPowerUser, objects } }: CourseBodyProps) => {
  const isOfflineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const downloadOffer = useAppSelector((state) => getDownloadOffer(state, course, rules));
  const opensAnyRow = isAnEnrolledPowerUser && rules.powerUserOpensAnyRow;
  const context = useMemo(() => ({ course, isOfflineMode, opensAnyRow }), [course, isOfflineMode, opensAnyRow]);

  const [openIds, setOpenIds] = useState<ReadonlySet<string>>(new Set());
  const rows = useMemo(() => getVisibleRows(course.tree, openIds), [course.tree, openIds]);
  const toggle = useCallback((folder: CourseTreeNode) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpenIds((ids) => toggleFolder(ids, folder));
  }, []);

  const renderRow = useCallback(
    ({ node, depth, isOpen }: TreeRow) => (
      <View style={{ paddingStart: depth * Spacing.md }}>
        {node.isFolder ? (
          <FolderRow node={node} isOpen={isOpen} onToggle={toggle} />
        ) : (
          <ObjectRow node={node} context={context} downloadOffer={downloadOffer} actions={objects} />
        )}
      </View>
    ),
    [context, downloadOffer, objects, toggle],
  );

  return (
    <FlowList data={rows} keyExtractor={getKey} renderItem={renderRow} estimatedRowHeight={minHeightListAvatarItem()} />
  );
};

interface CourseContentProps extends CourseBodyProps {
  /** The number above the list; without it, that of the top level's rows. */
  count?: number;
}

/** The tab with the learning objects. */
export const CourseContent = ({ visit, count = visit.course.tree.length }: CourseContentProps) => {
  if (visit.course.tree.length === 0) {
    const subtitle = visit.isImported
      ? t('mobile.Looks like there is nothing for you to do in this area right now')
      : t('mobile.In order to view this course training material, you need to enroll into the course');
    return (
      <View style={styles.empty}>
        <BlankSlate
          type="svg"
          svg="EmptyBin"
          size="medium"
          title={t('mobile.Whoops, there is nothing here')}
          subtitle={subtitle}
        />
      </View>
    );
  }
  return (
    <View style={styles.content}>
      <TypographyText typography="subtitle" color="secondary" numberOfLines={1} style={styles.count}>
        {countItems(count)}
      </TypographyText>
      <ObjectList visit={visit} />
    </View>
  );
};

const styles = StyleSheet.create({
  empty: { paddingVertical: Spacing.lg },
  content: { paddingBottom: Spacing.md },
  count: { paddingHorizontal: Spacing.md, paddingTop: Spacing.md, paddingBottom: Spacing.xxs },
});
