import { Button } from 'App/Components/Buttons/Button';

/** Opens what a story is about. */
export const OpenButton = ({ onPress }: { onPress: () => void }) => (
  <Button.Raised label="OPEN" icon="power" theme="primary" textStyle="uppercase" onPress={onPress} />
);
