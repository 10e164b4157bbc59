import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { SimpleRadioButton } from 'App/Components/Inputs/SimpleRadioButton';
import { TextInput } from 'App/Components/Inputs/TextInput';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { type OemEnvironment, setOemEnvironment } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';
import { removeUrlProtocol, removeUrlScheme } from 'App/Utils/Urls/UrlHelpers';

import { HALVORN_TITLE_COLOR } from '../shared/halvorn';

const getRows = (): { id: string; value: OemEnvironment; label: string }[] => [
  { id: '1', value: 'release', label: t('tarnwick.Prod') },
  { id: '2', value: 'test', label: t('tarnwick.Test') },
  { id: '3', value: 'custom', label: t('tarnwick.Custom') },
];

/** Which service knows the companies: that of the edition, its test twin, or one that the learner names. */
export const AdvancedOptionsOemScreen = ({ navigation }: ScreenProps<typeof Screen.ADVANCED_OPTIONS_OEM>) => {
  const dispatch = useAppDispatch();
  const { oemEnvironment, oemCustomEnvironmentDomain, oemCompany } = useAppSelector(AppConfigReducerSelectors.getSlice);
  const [environment, setEnvironment] = useState<OemEnvironment>(oemEnvironment ?? 'test');
  const [customHost, setCustomHost] = useState(oemCustomEnvironmentDomain ?? '');
  const [error, setError] = useState('');

  const host = removeUrlScheme(customHost.trim()).replace(/\/$/, '');
  const preview = `https://${removeUrlProtocol(customHost) || t('tarnwick.Environment').toLowerCase()}/api/${oemCompany || '{namespace}'}`;

  const confirm = () => {
    if (environment === 'custom' && !host) {
      // A blank marks the field without a text.
      setError(' ');
      return;
    }
    dispatch(setOemEnvironment(environment, `https://${host}`));
    navigation.goBack();
  };

  return (
    <Skeleton
      type="Navigation"
      title={t('standard._ENVIRONMENT')}
      enableShadow
      backgroundColor={ColorsHelper.get('color_dialog_background_light')}
      homeIcon="arrow-left"
      onHomePress={() => navigation.goBack()}
      actions={[
        {
          type: ToolbarActionType.SIMPLE_ACTION,
          label: t('standard.Confirm'),
          onPress: confirm,
          testID: 'oem-confirm',
        },
      ]}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
        {getRows().map(({ id, value, label }) => (
          <View
            key={id}
            style={[styles.row, { borderColor: ColorsHelper.withAlpha(ColorsHelper.get('color_border_neutral'), 0.7) }]}
          >
            <View style={styles.line}>
              <View style={styles.texts}>
                <TypographyText typography="title_05" numberOfLines={1}>
                  {label}
                </TypographyText>
                {value === 'custom' && environment === 'custom' && (
                  <TypographyText typography="link_02" numberOfLines={1} color="secondary">
                    {preview}
                  </TypographyText>
                )}
              </View>
              <SimpleRadioButton
                id={`oem-environment-${value}`}
                accessibilityLabel={label}
                checked={value === environment}
                onPressRadio={() => setEnvironment(value)}
                innerColor={HALVORN_TITLE_COLOR}
                borderColor={HALVORN_TITLE_COLOR}
              />
            </View>
            {value === 'custom' && environment === 'custom' && (
              <TextInput
                label={t('tarnwick.Environment')}
                testID="tarnwick_custom_user_input"
                suggestion={t('tarnwick.Type the URL of the environment')}
                mandatory
                text={customHost}
                onChangeText={(text) => {
                  setCustomHost(text);
                  setError('');
                }}
                error={error}
                autoCapitalize="none"
                returnKeyType="done"
              />
            )}
          </View>
        ))}
      </ScrollView>
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  list: { alignSelf: 'center', width: '100%', maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH },
  row: { gap: Spacing.xs, paddingVertical: Spacing.xs, paddingHorizontal: Spacing.md, borderBottomWidth: 1 },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  texts: { flex: 1, gap: 2 },
});
