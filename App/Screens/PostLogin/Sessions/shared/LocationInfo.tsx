import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { ContentImage } from 'App/Components/Media/ContentImage';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { SessionLocation } from 'App/Mappers/Course/sessionRecords';
import { Radius, Spacing } from 'App/Theme/Metrics';

import type { VenueActions } from './useVenueActions';

interface SlideshowProps {
  photos: readonly string[];
  onPressPhoto?: (index: number) => void;
}

const Slideshow = ({ photos, onPressPhoto }: SlideshowProps) => {
  const label = t('classroom.Location photos');
  const width = Math.min(300, useWindowDimensions().width - 2 * Spacing.md);
  return (
    <View testID="session_location_photos" style={styles.slideshow}>
      <TypographyText typography="subtitle" color="secondary" style={styles.label}>
        {label}
      </TypographyText>
      <ScrollView
        key={photos.join()}
        horizontal
        tabIndex={onPressPhoto ? undefined : 0}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.photos}
      >
        {photos.map((uri, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- a picture may stand twice, and the order is fixed
          <View key={index} style={[styles.photo, { width }]}>
            <ContentImage uri={uri} />
            {onPressPhoto && (
              <RippleTouchable
                accessibilityLabel={`${label} ${index + 1}/${photos.length}`}
                onPress={() => onPressPhoto(index)}
                style={StyleSheet.absoluteFill}
              />
            )}
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

interface DetailProps {
  label: string;
  value: string | undefined;
  onPress: (value: string) => void;
  testID: string;
}

const Detail = ({ label, value, onPress, testID }: DetailProps) =>
  value ? (
    <ListSimpleItem
      type="custom"
      textInverted
      description={label}
      title={value}
      onPress={() => onPress(value)}
      testID={testID}
    />
  ) : null;

interface LocationInfoProps extends Pick<SlideshowProps, 'onPressPhoto'> {
  location: SessionLocation;
  actions: VenueActions;
  classroom?: { name: string; onPress: () => void };
}

export const LocationInfo = ({ location, actions, classroom, onPressPhoto }: LocationInfoProps) => {
  const { name, address, telephone, email, photos } = location;
  return (
    <>
      {address ? (
        <ListSimpleItem
          type="custom"
          title={name}
          description={address}
          disabled={actions.openLocationDisabled}
          onPress={() => actions.onPressOpenLocation(address)}
          testID="session_location_address"
        />
      ) : null}
      {classroom && (
        <Detail
          label={t('mobile.Room')}
          value={classroom.name}
          onPress={classroom.onPress}
          testID="session_location_classroom"
        />
      )}
      <Detail
        label={t('classroom._PHONE')}
        value={telephone}
        onPress={actions.onPressOpenCall}
        testID="session_location_phone"
      />
      <Detail
        label={t('standard.Email')}
        value={email}
        onPress={actions.onPressSendEmail}
        testID="session_location_email"
      />
      {photos.length > 0 && <Slideshow photos={photos} onPressPhoto={onPressPhoto} />}
    </>
  );
};

const styles = StyleSheet.create({
  slideshow: { paddingVertical: Spacing.xs, gap: Spacing.xs },
  label: { paddingHorizontal: Spacing.md },
  photos: { gap: Spacing.xs, paddingHorizontal: Spacing.md },
  photo: { aspectRatio: 2, borderRadius: Radius.radius_default, overflow: 'hidden' },
});
