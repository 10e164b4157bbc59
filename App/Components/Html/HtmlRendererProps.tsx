import { IMGElementContainer, IMGElementContentSuccess, useIMGElementProps, useIMGElementState } from '@native-html/render';
import { StyleSheet, View } from 'react-native';
import type { CustomBlockRenderer, IMGElementProps, RenderHTMLProps } from '@native-html/render';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius } from 'App/Theme/Metrics';

import { TypographyText } from '../TypographyText';

import { toImageSource } from './toImageSource';

const Picture = (props: IMGElementProps) => {
  const state = useIMGElementState(props);
  const drawState = () => {
    if (state.type === 'success') return <IMGElementContentSuccess {...state} />;
    if (state.type === 'loading') return <View style={[styles.loading, state.dimensions, { backgroundColor: ColorsHelper.get('color_layout_subtle') }]} />;
    return props.alt ? (
      <TypographyText typography="subtitle" style={{ color: ColorsHelper.get('color_typography_secondary') }}>
        {props.alt}
      </TypographyText>
    ) : null;
  };
  return (
    <IMGElementContainer {...props.containerProps} role="img" aria-label={props.alt} onPress={props.onPress} testID={props.testID} style={state.containerStyle}>
      {drawState()}
    </IMGElementContainer>
  );
};

const ImageRenderer: CustomBlockRenderer = (props) => {
  const image = useIMGElementProps(props);
  const source = props.tnode.attributes.src?.trim();
  return source ? <Picture {...image} source={{ uri: toImageSource(source) }} /> : null;
};

/** What every HTML text of the client has in common: the type stays the client's own, whatever was pasted. */
export const HtmlRendererProps = {
  ignoredStyles: ['fontFamily', 'lineHeight', 'display'],
  renderers: { img: ImageRenderer },
} satisfies Pick<RenderHTMLProps, 'ignoredStyles' | 'renderers'>;

const styles = StyleSheet.create({ loading: { borderRadius: Radius.radius_default } });
