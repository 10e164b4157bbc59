import { ScrollView, StyleSheet, View } from 'react-native';

import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { MultiDomain } from 'App/Mappers/Session/records';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';
import { LayoutMetrics, Radius, Spacing } from 'App/Theme/Metrics';
import { removeUrlScheme } from 'App/Utils/Urls/UrlHelpers';

interface MultiDomainSelectorViewModel {
  /** The address by which the learner came. */
  aliasDomain: string;
  multiDomainsInfo: readonly MultiDomain[];
  loading: boolean;
  onPressDomain: (multiDomain: MultiDomain) => void;
  onBackPress: () => void;
}

export const MultiDomainSelectorView = ({ model }: { model: MultiDomainSelectorViewModel }) => (
  <Skeleton
    type="Navigation"
    title=" "
    offlineBannerType="BottomBanner"
    homeIcon="arrow-left"
    onHomePress={model.onBackPress}
  >
    <InlineNotification
      type="alert"
      title={t('mobile.Alert')}
      subtitle={t('mobile.You are not authorized to access to {{domain}}', {
        domain: removeUrlScheme(model.aliasDomain),
      })}
    />
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <View style={styles.texts}>
        <TypographyText typography="title_02" role="heading" aria-level={1}>
          {t('mobile.Select a space to launch')}
        </TypographyText>
        <TypographyText color="secondary">
          {t('mobile.Please select a platform to which you can access from the following list')}
        </TypographyText>
      </View>
      <View style={[styles.list, { backgroundColor: ColorsHelper.get('color_layout_surface') }]}>
        {model.multiDomainsInfo.map((multiDomain, index) => (
          <ListAvatarItem
            key={multiDomain.id}
            type="action"
            title={multiDomain.name}
            description={multiDomain.domainUrl}
            {...(multiDomain.logo
              ? { avatarSource: { uri: multiDomain.logo } }
              : { avatarFirstname: multiDomain.name })}
            rightIcon={Icons.get('chevron-right')}
            onPressRightIcon={() => model.onPressDomain(multiDomain)}
            onPressMain={() => model.onPressDomain(multiDomain)}
            testID={`list-avatar-item-multidomain-${index}`}
          />
        ))}
      </View>
    </ScrollView>
    <Spinner visible={model.loading} />
  </Skeleton>
);

const styles = StyleSheet.create({
  content: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH,
    padding: Spacing.md,
    gap: Spacing.lg,
  },
  texts: { gap: Spacing.xs, paddingTop: Spacing.xs },
  list: { borderRadius: Radius.radius_large, overflow: 'hidden' },
});
