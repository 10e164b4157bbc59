import { useSteady } from 'App/Components/hooks/useSteady';
import type { CommentItem } from 'App/Mappers/Comments/records';
import { composeChannelsPage, getContentRoute } from 'App/Navigation/ContentRoutes';

import { NavigationHelper, push } from './NavigationHelper';
import { useLinkContext } from './useLinkContext';

/** Opens what a text leads to: a link or mention in it, or the content that a comment is about. */
export const useTextLinks = () => {
  const context = useLinkContext();
  return {
    onLinkPress: useSteady((destinationUrl: string) => {
      void NavigationHelper.openInternalOrExternalLink({ ...context, destinationUrl, openInANewTabWindow: true });
    }),
    onPressRelated: useSteady(
      ({ relatedLink, relatedContent = '' }: Pick<CommentItem, 'relatedLink' | 'relatedContent'>) => {
        if (!relatedLink) return;
        const id = String(relatedLink.id);
        push(
          context.navigationParams,
          relatedLink.type === 'CHANNEL'
            ? composeChannelsPage({ title: relatedContent, customChannelIds: [id] })
            : getContentRoute(relatedLink.type === 'ASSET' ? 'asset' : 'course', {
                idContent: id,
                idObject: relatedLink.subId,
              }),
        );
      },
    ),
  };
};
