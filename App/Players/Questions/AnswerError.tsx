import { useAnnouncement } from 'App/Components/hooks/useAnnouncement';
import { TypographyText } from 'App/Components/Text/TypographyText';

/** What is wrong with an answer whose control has no line of its own for that. */
export const AnswerError = ({ text, testID }: { text: string | undefined; testID?: string }) => {
  useAnnouncement(text);
  if (!text) return null;
  return (
    <TypographyText typography="subtitle" color="error" testID={testID}>
      {text}
    </TypographyText>
  );
};
