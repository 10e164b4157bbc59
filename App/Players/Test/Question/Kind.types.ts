import type { QuestionResp, QuestionUserStatus } from 'App/Mappers/Quiz/records';

/** What the control of every kind of question gets. */
export interface KindProps {
  question: QuestionResp;
  /** The answer to show. */
  userStatus: QuestionUserStatus | undefined;
  onChange: (userStatus: QuestionUserStatus) => void;
  required: boolean | undefined;
  /** For the answer controls, as it is. */
  control: {
    name: string;
    disabled: boolean | undefined;
    isReadOnly: boolean | undefined;
    error: string | undefined;
    testID: string;
  };
}
