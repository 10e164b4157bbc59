import { StyleSheet, View } from 'react-native';

import { TabBar } from 'App/Components/Bars/TabBar';
import { FormTextInput } from 'App/Components/Inputs/FormTextInput';
import { RadioButton } from 'App/Components/Inputs/RadioButton';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';

import type { ContributeFormModel } from './useContributeForm';

const Details = ({ details, onTitleChange, onDescriptionChange }: ContributeFormModel) => (
  <>
    <TypographyText typography="title_04" role="heading">
      {t('mobile.Content Information')}
    </TypographyText>
    <FormTextInput
      mandatory
      label={t('app5813.Title')}
      text={details.title}
      onChangeText={onTitleChange}
      testID="title"
    />
    <FormTextInput
      mandatory
      multiline
      label={t('app5813.Description')}
      text={details.description}
      onChangeText={onDescriptionChange}
      testID="description"
    />
  </>
);

const SharingOptions = ({ details, onVisibilityChange }: ContributeFormModel) => {
  const heading = t('standard.Share this content with');
  const options = [
    {
      value: 'false',
      label: t('app5813.Channels and/or People'),
      description: t('app5813.Select one or more channels and/or people to share your content with'),
    },
    {
      value: 'true',
      label: t('advice._YOUONLY'),
      description: t(
        'mobile.Save this content to My Channel, It will be visible only to yourself and will not appear in the search results of other users,',
      ),
    },
  ];
  return (
    <>
      <TypographyText typography="title_04" role="heading">{`${heading}:`}</TypographyText>
      <RadioButton.Group
        value={String(details.isPrivate)}
        onValueChange={(value) => onVisibilityChange(value === 'true')}
      >
        {options.map((option) => (
          <RadioButton key={option.value} {...option} testID={`${heading}-${option.label}`} />
        ))}
      </RadioButton.Group>
    </>
  );
};

export const ContributeForm = (form: ContributeFormModel) => (
  <>
    <TabBar
      tabs={[t('standard.Details'), t('app5813.Sharing Options')]}
      selectedTab={form.activeTab}
      onChangeTab={form.onTabPress}
    />
    <View style={styles.tab}>{form.activeTab === 0 ? <Details {...form} /> : <SharingOptions {...form} />}</View>
  </>
);

const styles = StyleSheet.create({ tab: { gap: Spacing.md, padding: Spacing.md, paddingTop: Spacing.lg } });
