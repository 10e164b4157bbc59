import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { FormScroll } from 'App/Components/Frames/FormScroll';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Section } from 'App/Pages/Layouts/Parallax/sections';

import { Options, TextFields } from '../shared/fields';
import type { TabProps } from './draft';

interface DetailsTabProps extends TabProps {
  isSaving: boolean;
  onPressDelete: () => void;
}

export const DetailsTab = ({ draft, onChange, isSaving, onPressDelete }: DetailsTabProps) => (
  <FormScroll>
    <TextFields texts={draft} onChange={onChange} disabled={isSaving} />
    <Options
      title={t('standard.Status')}
      value={draft.status}
      onSelect={(status) => onChange({ status })}
      disabled={isSaving}
      options={[
        {
          value: 'published',
          label: t('standard.Published'),
          description: t('mobile.The playlist is published, available and searchable for users'),
        },
        {
          value: 'maintenance',
          label: t('standard.Under Maintenance'),
          description: t(
            'mobile.The playlist is not published, It is unavailable for anyone, but is always available in Admin areas',
          ),
        },
      ]}
    />
    <Section title={t('app5813.Delete Playlist')}>
      <TypographyText color="secondary">
        {t(
          'mobile.If you delete this playlist, it will not be visible anymore in the channels to which you assigned it, This playlist will also be removed from your channel page',
        )}
      </TypographyText>
      <View style={styles.button}>
        <Button.Text
          label={t('standard.Delete')}
          theme="alert"
          textStyle="uppercase"
          disabled={isSaving}
          onPress={onPressDelete}
          testID="edit_playlist_button_delete"
        />
      </View>
    </Section>
  </FormScroll>
);

const styles = StyleSheet.create({ button: { alignSelf: 'flex-end' } });
