import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { PdfDocument, usePdfDocument } from 'App/Players/shared/PdfDocument';
import { Skeleton } from 'App/Skeleton/Skeleton';

/** One PDF document: a certificate, a course's file, or a text that ships with the app. */
export const PdfPlayerScreen = ({ navigation, route }: ScreenProps<typeof Screen.PDF_PLAYER_SCREEN>) => {
  const { source, title, isShareHidden } = route.params;
  const { document, shareAction } = usePdfDocument(source.uri, title);
  return (
    <Skeleton
      type="Navigation"
      title={title}
      homeIcon="close"
      onHomePress={() => navigation.goBack()}
      actions={isShareHidden ? undefined : [shareAction]}
    >
      <PdfDocument {...document} />
    </Skeleton>
  );
};
