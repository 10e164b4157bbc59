import { useState } from 'react';

import { BottomAction } from 'App/Components/Buttons/BottomAction';
import { Button } from 'App/Components/Buttons/Button';
import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { HtmlView } from 'App/Components/Text/HtmlView';
import { t, type TranslationKey } from 'App/I18n/i18n';
import { EnterStatus } from 'App/Mappers/Course/statuses';
import type { LearningPlan, LearningPlanCourse } from 'App/Mappers/LearningPlan/records';
import { ParallaxLayout } from 'App/Pages/Layouts/Parallax';
import { EdgeToEdge, Section, Sections } from 'App/Pages/Layouts/Parallax/sections';
import { getOwn } from 'App/Utils/Basics/getOwn';
import { TYPE_LEARNING_PLAN } from 'App/Utils/Constants/content';

import { PriceRow } from '../../Courses/shared/CourseFooter';
import { PlanContent } from './PlanContent';
import { hasStatus } from './planRules';

interface LearningPlanModel {
  plan: LearningPlan;
  isBusy: boolean;
  isLoadingCertificate: boolean;
  onViewCertificate: (url: string) => void;
  onPressCourse: (course: LearningPlanCourse) => void;
  onPressEnroll: () => void;
  onLinkPress: (url: string) => void;
  onBackAction: () => void;
}

const OVERVIEW = 0;

/** Why there is neither a button nor a course to open. */
const closedReasons: Record<string, TranslationKey> = {
  [EnterStatus.LOCKED]: 'standard.locked',
  [EnterStatus.IN_WAITING_LIST]: 'standard.Waiting for admin approval',
  [EnterStatus.IN_WAITING_LIST_PLAY]: 'standard.Waiting for admin approval',
};

const Overview = ({ plan, isLoadingCertificate, onViewCertificate, onLinkPress }: LearningPlanModel) => {
  const { certificateUrl, description, enterStatus } = plan;
  const closedReason = getOwn(closedReasons, enterStatus.status);
  return (
    <Sections>
      {closedReason ? <InlineNotification type="alert" title={t(closedReason)} /> : null}
      {certificateUrl ? (
        <EdgeToEdge>
          <ListAvatarItem
            type="action"
            title={t('mobile.Certificate of attendance')}
            avatarIcon="pdf"
            rightIcon="eye"
            spinner={isLoadingCertificate}
            onPressMain={() => onViewCertificate(certificateUrl)}
            onPressRightIcon={() => onViewCertificate(certificateUrl)}
          />
        </EdgeToEdge>
      ) : null}
      {description ? (
        <Section title={t('app5813.Description')}>
          <HtmlView source={description} onLinkPress={onLinkPress} testID="Course_Description" />
        </Section>
      ) : null}
    </Sections>
  );
};

const Footer = ({ plan, isBusy, onPressEnroll }: Pick<LearningPlanModel, 'plan' | 'isBusy' | 'onPressEnroll'>) => {
  const canEnroll = hasStatus(plan, EnterStatus.ENROLL);
  if (!canEnroll && !hasStatus(plan, EnterStatus.BUY)) return null;
  if (isBusy) {
    return (
      <BottomAction.Bar isColumn>
        <Spinner relative />
      </BottomAction.Bar>
    );
  }
  const { price } = plan.enterStatus;
  const label = t('catalog.Enroll');
  return (
    <BottomAction.Bar isColumn>
      {price !== undefined && <PriceRow price={price} />}
      {canEnroll && (
        <Button.Raised
          label={label}
          textStyle="uppercase"
          fullWidth
          onPress={onPressEnroll}
          testID={`Course_Bottom_${label}`}
        />
      )}
    </BottomAction.Bar>
  );
};

export const LearningPlanView = (model: LearningPlanModel) => {
  const { plan, isBusy, onPressCourse, onPressEnroll, onBackAction } = model;
  const [activeTab, setActiveTab] = useState(OVERVIEW);
  const enroll = () => {
    onPressEnroll();
    setActiveTab(OVERVIEW);
  };
  return (
    <>
      <ParallaxLayout
        title={plan.name}
        type={TYPE_LEARNING_PLAN}
        typeLabel={TYPE_LEARNING_PLAN}
        imageUrl={plan.image || undefined}
        onBackPress={onBackAction}
        tabs={[
          { title: t('app5813.Overview'), render: () => <Overview {...model} /> },
          { title: t('course.Content'), render: () => <PlanContent plan={plan} onPressCourse={onPressCourse} /> },
        ]}
        activeTab={activeTab}
        onChangeTab={setActiveTab}
        testID="lp-scrollview"
      />
      <Footer plan={plan} isBusy={isBusy} onPressEnroll={enroll} />
    </>
  );
};
