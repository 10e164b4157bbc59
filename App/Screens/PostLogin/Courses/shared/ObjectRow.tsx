import { memo } from 'react';
import { shallowEqual } from 'react-redux';

import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { t } from 'App/I18n/i18n';
import { Labels } from 'App/I18n/Labels';
import { toBadge } from 'App/Mappers/Course/badges';
import type { CourseTreeNode } from 'App/Mappers/Course/records';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { type GlyphName, Icons } from 'App/Theme/Icons';

import type { ObjectActions } from './CourseVisit.types';
import { canDownloadLo, type DownloadOffer, getDownloadStatus, isDownloaded } from './downloadRules';
import { getObjectState, isPlayableOnPhones, isSignature, type RowContext } from './objectRules';

const getDescription = ({ shortDescription, type }: CourseTreeNode) =>
  shortDescription || Labels.get('itemTypes', type);

interface FolderRowProps {
  node: CourseTreeNode;
  isOpen: boolean;
  onToggle: (folder: CourseTreeNode) => void;
}

export const FolderRow = ({ node, isOpen, onToggle }: FolderRowProps) => (
  <ListAvatarItem
    type="action"
    title={node.name}
    description={getDescription(node)}
    avatarIcon="folder"
    badge={toBadge(node)}
    isExpanded={isOpen}
    rightIcon={isOpen ? 'chevron-up' : 'chevron-down'}
    rightIconLabel={t(isOpen ? 'standard.Show less' : 'app5813.Show more')}
    onPressMain={() => onToggle(node)}
    onPressRightIcon={() => onToggle(node)}
  />
);

interface ObjectRowProps {
  node: CourseTreeNode;
  context: RowContext;
  downloadOffer: DownloadOffer;
  actions: ObjectActions;
}

/** Follows its own download, so that the progress of one draws no other row. */
export const ObjectRow = memo(({ node, context, downloadOffer, actions }: ObjectRowProps) => {
  const { courseId } = context.course;
  const { status, progress } = useAppSelector((state) => getDownloadStatus(state, courseId, node), shallowEqual);
  const isOnDevice = useAppSelector((state) => isDownloaded(state, node));
  const isOfflineEnabled = useAppSelector(AppConfigReducerSelectors.isOfflineEnabled);
  const { badge, canOpen, isDisabled } = getObjectState(node, context, isOnDevice);
  const isPlayable = isPlayableOnPhones(node);

  const getMark = (): [GlyphName, string] | [] => {
    if (!isPlayable) return ['eye-off', t('mobile.Alert')];
    if (status === 'errored') return ['alert', t('standard.Error!')];
    return status === 'downloaded' && isOfflineEnabled ? ['phone', t('mobile.Already downloaded')] : [];
  };
  const [mark, markLabel] = getMark();
  const refuse = isSignature(node) ? undefined : actions.tellNotPlayable;
  const pressMark = isPlayable ? () => actions.pressDownload(node) : actions.tellNotPlayable;
  const hasMenu = canOpen && canDownloadLo(node, downloadOffer);

  return (
    <ListAvatarItem
      type="action"
      title={node.name}
      description={getDescription(node)}
      avatarSource={node.thumbnail ? { uri: node.thumbnail } : undefined}
      avatarIcon={Icons.getUntyped(node.type)}
      badge={badge}
      disabled={isDisabled}
      onPressMain={canOpen ? () => actions.open(node) : refuse}
      leftIcon={mark}
      leftIconLabel={markLabel}
      onPressLeftIcon={isPlayable && status === 'downloaded' ? undefined : pressMark}
      spinner={isPlayable && status === 'preparing'}
      showProgress={isPlayable && status === 'downloading'}
      progress={progress}
      onStop={pressMark}
      rightIcon={hasMenu ? 'more-vert' : undefined}
      onPressRightIcon={() => actions.openMenu(node)}
    />
  );
});
ObjectRow.displayName = 'ObjectRow';
