import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Chip } from 'App/Components/Buttons/Chip';
import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { ExpandableHtml } from 'App/Components/Text/ExpandableHtml';
import { HtmlView } from 'App/Components/Text/HtmlView';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { dayjs } from 'App/I18n/dates';
import { t } from 'App/I18n/i18n';
import { Icons } from 'App/Theme/Icons';
import { Spacing } from 'App/Theme/Metrics';

// What the first tab of any content is made of. A section with nothing to show draws nothing.

const DESCRIPTION_HEIGHT = 200;

/** Holds the sections, with the margins of the screen. */
export const Sections = ({ children }: PropsWithChildren) => <View style={styles.sections}>{children}</View>;

/** For list rows among the sections, which bring their own margins. */
export const EdgeToEdge = ({ children }: PropsWithChildren) => <View style={styles.edgeToEdge}>{children}</View>;

export const Chips = ({ children }: PropsWithChildren) => <View style={styles.chips}>{children}</View>;

export const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section}>
    <TypographyText typography="title_04" role="heading" testID={title}>
      {title}
    </TypographyText>
    {children}
  </View>
);

export const MoreRow = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <EdgeToEdge>
    <ListSimpleItem
      type="custom"
      title={title}
      rightIcon={Icons.get('chevron-right')}
      onPress={onPress}
      testID={title}
    />
  </EdgeToEdge>
);

interface DescriptionSectionProps {
  html: string | undefined;
  mayBeTyped?: boolean;
  onLinkPress: (url: string) => void;
  testID: string;
}

export const DescriptionSection = ({ html, mayBeTyped, onLinkPress, testID }: DescriptionSectionProps) =>
  html ? (
    <Section title={t('app5813.Description')}>
      <ExpandableHtml heightShrinked={DESCRIPTION_HEIGHT}>
        <HtmlView
          source={html}
          mayBeTyped={mayBeTyped}
          isByLearner={mayBeTyped}
          onLinkPress={onLinkPress}
          testID={testID}
        />
      </ExpandableHtml>
    </Section>
  ) : null;

interface AuthorSectionProps {
  name: string;
  avatarUrl: string;
  /** In the device's time zone. */
  sharedAt: string;
}

export const AuthorSection = ({ name, avatarUrl, sharedAt }: AuthorSectionProps) => {
  const [firstname, lastname] = name.trim().split(' ');
  if (!firstname) return null;
  return (
    <Section title={t('mobile.Shared by')}>
      <EdgeToEdge>
        <ListAvatarItem
          type="text"
          title={name}
          description={sharedAt && dayjs(sharedAt).fromNow()}
          avatarSource={avatarUrl ? { uri: avatarUrl } : undefined}
          avatarFirstname={firstname}
          avatarLastname={lastname}
        />
      </EdgeToEdge>
    </Section>
  );
};

/** Tags or channels. */
export const NamesSection = ({ title, names }: { title: string; names: readonly string[] }) => {
  const shown = [...new Set(names)].filter((name) => name.trim());
  return (
    shown.length > 0 && (
      <Section title={title}>
        <Chips>
          {shown.map((name) => (
            <Chip key={name} chipKey={name} label={name} size="large" textMaxLength={0} />
          ))}
        </Chips>
      </Section>
    )
  );
};

const styles = StyleSheet.create({
  sections: { gap: Spacing.lg, padding: Spacing.md, paddingBottom: Spacing.xl },
  edgeToEdge: { marginHorizontal: -Spacing.md },
  section: { gap: Spacing.xs },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.xs },
});
