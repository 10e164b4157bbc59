import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FontIcon } from 'App/Components/Media/FontIcon';
import { RemoteImage } from 'App/Components/Media/RemoteImage';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { SimpleHtmlView } from 'App/Components/Text/SimpleHtmlView';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { getDeadlineText } from 'App/I18n/DeadlineHelpers';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';
import { getPlaceholderImage } from 'App/Theme/ThumbnailHelper';
import type { LpPresentationSheetParams } from 'App/Utils/Overlays/Overlays.types';

const PICTURE_SIZE = 30;

interface ItemProps {
  picture: ReactNode;
  title: string;
  description?: string | undefined;
  lines?: number;
}

const LearningPlanPresentationItem = ({ picture, title, description, lines = 2 }: ItemProps) => {
  const styles = getStyles();
  return (
    <View style={styles.row}>
      <View style={styles.picture}>{picture}</View>
      <View style={styles.texts}>
        <TypographyText typography="title_05" numberOfLines={3}>
          {title}
        </TypographyText>
        {description ? (
          <TypographyText typography="subtitle" color="secondary" numberOfLines={lines}>
            {description}
          </TypographyText>
        ) : null}
      </View>
    </View>
  );
};

interface LearningPlanPresentationProps extends Pick<
  LpPresentationSheetParams,
  'courseSelected' | 'courseStatusMessage' | 'onLinkPress'
> {
  deadline: string | null | undefined;
  /** Why the platform doesn't show the course. */
  refusal: string | undefined;
}

/** What a course is, and what keeps the learner from it. */
export const LearningPlanPresentation = ({
  courseSelected: { name, typeLabels, type, image, description },
  courseStatusMessage,
  deadline,
  refusal,
  onLinkPress,
}: LearningPlanPresentationProps) => {
  const { bottom } = useSafeAreaInsets();
  const clock = <FontIcon name="time" size={20} />;
  const expiry = getDeadlineText(deadline);
  return (
    <ScrollView tabIndex={0} contentContainerStyle={{ paddingBottom: bottom }}>
      <LearningPlanPresentationItem
        picture={
          <RemoteImage source={{ uri: image, fallback: getPlaceholderImage(type) }} style={StyleSheet.absoluteFill} />
        }
        title={name}
        description={typeLabels}
      />
      {courseStatusMessage ? (
        <LearningPlanPresentationItem
          picture={<FontIcon name="lock" size={20} />}
          title={t('mobile.The Course Is Now Locked')}
          description={courseStatusMessage}
          lines={10}
        />
      ) : null}
      {expiry ? <LearningPlanPresentationItem picture={clock} title={expiry} /> : null}
      {refusal ? <LearningPlanPresentationItem picture={clock} title={refusal} /> : null}
      {description ? (
        <View style={getStyles().description}>
          <TypographyText typography="title_04" role="heading">
            {t('standard.Description')}
          </TypographyText>
          <SimpleHtmlView onLinkPress={onLinkPress}>{description}</SimpleHtmlView>
        </View>
      ) : null}
    </ScrollView>
  );
};

const getStyles = themedStyles(() => ({
  row: {
    flexDirection: 'row',
    gap: Spacing.sm,
    padding: Spacing.md,
    borderBottomWidth: 1,
    borderBottomColor: ColorsHelper.withAlpha(ColorsHelper.get('color_border_neutral'), 0.7),
  },
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: PICTURE_SIZE / 2,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorsHelper.get('color_layout_background'),
  },
  texts: { flex: 1, justifyContent: 'center' },
  description: { gap: Spacing.xs, padding: Spacing.md },
}));
