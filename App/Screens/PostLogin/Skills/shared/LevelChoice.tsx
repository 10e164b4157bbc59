import { RadioButton } from 'App/Components/Inputs/RadioButton';
import { t } from 'App/I18n/i18n';
import { EXPERTISE } from 'App/Utils/Constants/search';

type Level = (typeof EXPERTISE)[keyof typeof EXPERTISE];

const getLabels = (): Record<Level, string> => ({
  BEGINNER: t('standard.Beginner'),
  INTERMEDIATE: t('standard.Intermediate'),
  ADVANCED: t('standard._ADVANCED'),
  EXPERT: t('standard.Expert'),
});

const levels = Object.values(EXPERTISE);

/** Whoever has no level that the client knows counts as a beginner, as in what it sends. */
export const getLevelLabel = (expertise: string | undefined) =>
  getLabels()[levels.find((level) => level === expertise) ?? 'BEGINNER'];

interface LevelChoiceProps {
  /** The skill that is rated. */
  name: string;
  expertise: string | undefined;
  onChange: (expertise: string) => void;
}

export const LevelChoice = ({ name, expertise = '', onChange }: LevelChoiceProps) => (
  <RadioButton.Group accessibilityLabel={name} value={expertise} onValueChange={onChange}>
    {levels.map((level) => (
      <RadioButton key={level} value={level} label={getLabels()[level]} testID={`${name}-${level}`} />
    ))}
  </RadioButton.Group>
);
