import { StyleSheet, View } from 'react-native';

import type { ListAvatarItemProps } from 'App/Components/Lists/ListAvatarItem';
import { SimpleHtmlView } from 'App/Components/Text/SimpleHtmlView';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { CommentItem } from 'App/Mappers/Comments/records';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

/** For the avatar row above a question. */
export const toAskerRow = ({ owner, createdAt }: Pick<CommentItem, 'owner' | 'createdAt'>): ListAvatarItemProps => ({
  title: `${owner.fullname} ${t('standard.asked')}`,
  description: createdAt,
  avatarSource: { uri: owner.avatarUrl },
  avatarFirstname: owner.fullname,
  avatarIcon: 'account',
});

/** A question as the headline of its card or screen. */
export const QuestionText = ({ html, onLinkPress }: { html: string; onLinkPress: (url: string) => void }) => (
  <SimpleHtmlView
    isByLearner
    typography="title_04"
    baseFontColor={ColorsHelper.get('color_typography_primary')}
    onLinkPress={onLinkPress}
  >
    {html}
  </SimpleHtmlView>
);

/** What a question is about. */
export const RelatedContent = ({ title, onPress }: { title: string; onPress: (() => void) | undefined }) => (
  <View style={styles.related}>
    <TypographyText typography="subtitle" color="secondary">
      {t('standard.Related to')}
    </TypographyText>
    <TypographyText typography="link_01" color={onPress && 'accent'} onPress={onPress} style={styles.link}>
      {title}
    </TypographyText>
  </View>
);

const styles = StyleSheet.create({
  related: { alignItems: 'flex-start', flexShrink: 1 },
  // Browsers would make room for the longest word.
  link: { maxWidth: '100%', paddingVertical: Spacing.xxs / 2 },
});
