import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import type { AdditionalEnrollmentFields, EnrollmentAnswers } from 'App/Mappers/Course/records';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { useSend } from 'App/Requests/useSend';
import type { AnyRequest } from 'App/Store/core/action';

/**
 * `enroll(fields, create)` sends the enrolment that `create` makes, once however often it is pressed. If there are questions,
 * their form comes first, and stays until the platform has taken the answers.
 */
export const useQuestions = () => {
  const navigation = useNavigation<ScreenNavigation>();
  const { showGenericErrorSnackbar: onUnheardError } = useSnackbarContext();
  const send = useSend();
  const isUnderWay = useRef(false);

  return (
    additionalEnrollmentFields: AdditionalEnrollmentFields | undefined,
    create: (answers: EnrollmentAnswers) => AnyRequest,
  ) => {
    const onSubmit = (answers: EnrollmentAnswers, onEnd?: (isEnrolled: boolean) => void) => {
      if (isUnderWay.current) return;
      isUnderWay.current = true;
      const onOutcome = (isEnrolled: boolean) => {
        isUnderWay.current = false;
        onEnd?.(isEnrolled);
      };
      send(create(answers), { onOutcome, onUnheardError });
    };
    if (additionalEnrollmentFields?.items.length)
      navigation.navigate(Screen.ADDITIONAL_ENROLLMENT_FIELDS, {
        transition: MODAL_TRANSITION,
        additionalEnrollmentFields,
        onSubmit,
      });
    else onSubmit({});
  };
};
