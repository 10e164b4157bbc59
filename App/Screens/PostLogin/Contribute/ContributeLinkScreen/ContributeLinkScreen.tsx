import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import type { TextInputHandle } from 'App/Components/Inputs/TextInput';
import { RemoteImage } from 'App/Components/Media/RemoteImage';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { addNewContributeLink } from 'App/Store/Contribute/actions';
import { Spacing } from 'App/Theme/Metrics';
import { getPlaceholderImage } from 'App/Theme/ThumbnailHelper';
import { toPlainText } from 'App/Utils/Basics/Html/toPlainText';
import { buildUrlWithProtocol } from 'App/Utils/Urls/UrlHelpers';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { ContributeForm } from '../shared/ContributeForm';
import { ContributeLayout, PREVIEW_HEIGHT } from '../shared/ContributeLayout';
import { useContributeForm } from '../shared/useContributeForm';
import { useFirstStep } from '../shared/useFirstStep';
import { TextInputWithClipboardManager } from './TextInputWithClipboardManager';
import { toWebAddress } from './toWebAddress';
import { useLinkLookup } from './useLinkLookup';

type Props = ScreenProps<typeof Screen.CONTRIBUTE_LINK_NEW>;

const useLinkModel = ({ kestrune }: Props['route']['params']) => {
  const isKestrune = kestrune !== undefined;
  const [text, setText] = useState(kestrune?.url ?? '');
  // The learner can't correct an article's address, so it stands also where its host has no public name.
  const url = isKestrune && /^https?:\/\/\S+$/i.test(text) ? text : buildUrlWithProtocol(toWebAddress(text) ?? '');
  const [wasValid, setWasValid] = useState(false);
  if (url && !wasValid) setWasValid(true);

  const lookup = useLinkLookup(url);
  // An article's description is HTML, and the form's field holds plain text.
  const preview = kestrune ? { ...kestrune, description: toPlainText(kestrune.description) } : lookup.preview;
  const thumbnailUrl = preview?.image ?? '';
  const form = useContributeForm(preview);
  const step = useFirstStep({
    toRequest: (common) =>
      addNewContributeLink({
        ...common,
        contributeRequest: { ...form.details, url, thumbnailUrl },
      }),
    asset: { type: 'link', isPrivate: form.details.isPrivate, isKestrune },
    isDirty: text !== '' || form.hasText || thumbnailUrl !== '',
    onLeave: () => isKestrune && trackUserActivity('VD_CLOSE_SHARE_CONTENT'),
  });

  const onChangeText = (typed: string) => {
    setText(typed);
    if (typed === '') lookup.hideRefusal();
  };
  return {
    step,
    form,
    thumbnailUrl,
    // The form doesn't come and go while an address is corrected.
    showsForm: text !== '' && wasValid,
    isNextEnabled: form.isComplete && url !== '' && !lookup.isRefused,
    field: {
      text,
      disabled: isKestrune,
      error: lookup.showsRefusal ? t('app5813.Link is not a valid url!') : '',
      onChangeText,
      onClear() {
        onChangeText('');
        form.clearTexts();
      },
    },
  };
};

/** Shares a link that the learner types or pastes, or that of a curated article. */
export const ContributeLinkScreen = ({ route }: Props) => {
  const { step, form, field, thumbnailUrl, showsForm, isNextEnabled } = useLinkModel(route.params);
  const input = useRef<TextInputHandle>(null);
  useEffect(() => {
    if (!field.disabled) input.current?.focus();
  }, [field.disabled]);

  return (
    <ContributeLayout {...step} title={t('mobile.Share a link')} isNextEnabled={isNextEnabled}>
      <View style={styles.field}>
        <TextInputWithClipboardManager {...field} ref={input} mandatory label={t('app5813.Link')} testID="link" />
      </View>
      {showsForm ? (
        <>
          <RemoteImage
            source={{ uri: thumbnailUrl, fallback: getPlaceholderImage('contribute_link') }}
            style={styles.picture}
          />
          <ContributeForm {...form} />
        </>
      ) : (
        <View style={styles.slate}>
          <BlankSlate
            type="svg"
            svg="DifferentContentFiles"
            title={t('app5813.Copy and paste your link to start')}
            subtitle={t('mobile.The platform will automatically generate all the data you need')}
          />
        </View>
      )}
    </ContributeLayout>
  );
};

const styles = StyleSheet.create({
  // The copied address floats over what follows.
  field: { padding: Spacing.md, zIndex: 1 },
  picture: { width: '100%', height: PREVIEW_HEIGHT },
  slate: { paddingTop: Spacing.xxl },
});
