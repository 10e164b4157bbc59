import { Spinner } from 'App/Components/Feedback/Spinner';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

/** Keeps a form from being changed while it is sent, and lets it show through. */
export const BusyCover = ({ isBusy }: { isBusy: boolean }) => (
  <Spinner visible={isBusy} backgroundColor={ColorsHelper.withAlpha(ColorsHelper.get('color_layout_surface'), 0.6)} />
);
