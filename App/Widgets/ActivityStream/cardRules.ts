import type { ListAvatarItemProps } from 'App/Components/Lists/ListAvatarItem';
import { toTimeAgo } from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import type { AssetActivity, EnrollmentActivity } from 'App/Mappers/ActivityStream/records';
import type { AssetPlayerInfo } from 'App/Mappers/Asset/records';
import type { User } from 'App/Mappers/Session/records';

export const toEnrollmentHeader = (
  { userId, username, email, when }: EnrollmentActivity,
  user: Pick<User, 'userId' | 'firstname' | 'lastname' | 'avatar'> | undefined,
): ListAvatarItemProps => {
  const description = toTimeAgo(when);
  if (user?.userId !== userId) {
    const name = username || email;
    return { title: `${name} ${t('standard.has been enrolled into')}`, description, avatarFirstname: name };
  }
  return {
    title: t('mobile.You have been enrolled into'),
    description,
    avatarSource: { uri: user.avatar?.remote },
    avatarFirstname: user.firstname,
    avatarLastname: user.lastname,
  };
};

export const toAssetHeader = ({ owner, when }: AssetActivity): ListAvatarItemProps => ({
  title: t('mobile.{{name}} published', { name: owner.name }),
  description: toTimeAgo(when),
  avatarSource: { uri: owner.avatar },
  avatarFirstname: owner.name,
  avatarIcon: 'account',
});

export type AssetBody =
  | { type: 'none' | 'waiting' | 'picture' }
  | { type: 'video'; source: string; baseUrl: string }
  | { type: 'slides' | 'image'; images: string[] };

/** What stands between an asset's header and its title. Whatever cannot be played shows its picture. */
export const getAssetBody = (
  contentType: AssetActivity['contentType'],
  player: AssetPlayerInfo | null | undefined,
): AssetBody => {
  if (!contentType) return { type: 'none' };
  const isPaged = contentType === 'pdf' || contentType === 'images';
  if (contentType !== 'video' && !isPaged) return { type: 'picture' };
  if (player === undefined) return { type: 'waiting' };
  if (!isPaged && player?.type === 'video' && player.videoSrc)
    return { type: 'video', source: player.videoSrc, baseUrl: 'baseUrl' in player ? player.baseUrl : '' };
  if (isPaged && player?.type === 'image' && player.imageSrc) return { type: 'image', images: [player.imageSrc] };
  if (isPaged && player?.type === 'slides' && player.imagesSrc.some(Boolean))
    return { type: 'slides', images: player.imagesSrc };
  return { type: 'picture' };
};
