import { DefaultToolbar } from 'App/Components/Bars/Toolbar/DefaultToolbar';
import { SearchToolbar } from 'App/Components/Bars/Toolbar/SearchToolbar';

import type { SkeletonProps } from './Skeleton.types';

const getTheme = ({ isTransparent, backgroundImageProp, hasSideSheetTheme, isReverseTheme }: SkeletonProps) => {
  if (!isTransparent && !backgroundImageProp) return 'color';
  if (hasSideSheetTheme) return 'side-sheet';
  return isReverseTheme ? 'transparent-reverse' : 'transparent';
};

export const SkeletonHeader = (props: SkeletonProps) => {
  const common = {
    theme: getTheme(props),
    enableShadow: props.enableShadow,
    title: props.title,
    actions: props.actions,
    homeIcon: props.homeIcon,
    onHomePress: props.onHomePress,
    isLoading: props.onLoading,
  } as const;
  if (props.type === 'Navigation') {
    return (
      <DefaultToolbar
        {...common}
        subTitle={props.subTitle}
        titleIcon={props.titleIcon}
        disableHomePress={props.disableHomePress}
        hasProgressBar={props.hasProgressBar}
        progressBarValue={props.progressBarValue}
      />
    );
  }
  if (props.type === 'Search') {
    return (
      <SearchToolbar
        {...common}
        initValue={props.initValue}
        focusInit={props.focusInit}
        placeholder={props.placeholder}
        onChangeQuery={props.onChangeQuery}
        onReset={props.onReset}
        onSubmit={props.onSubmit}
      />
    );
  }
  return null;
};
