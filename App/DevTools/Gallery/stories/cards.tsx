import { View, useWindowDimensions } from 'react-native';

import { Labels } from 'App/I18n/Labels';
import { Card } from 'App/Pages/Cards/Card';
import type { CardAction, CardData, CardSubAction } from 'App/Pages/Cards/CardData.types';
import type {
  CardItem,
  CatalogCardItem,
  CourseAndLPCardItem,
  ExternalContentCardItem,
  MyAssetCardItem,
} from 'App/Pages/Cards/CardItem.types';
import { getRowHeight } from 'App/Pages/Cards/cardMetrics';
import { ListItem } from 'App/Pages/Cards/ListItem';
import { Icons } from 'App/Theme/Icons';
import { getPlaceholderImage } from 'App/Theme/ThumbnailHelper';

import { doNothing } from '../demo/presses';
import { article, assets, converting, courses, HEADLINE, offers, uploading } from '../demo/records';
import { CenteredView, EdgeToEdge } from '../demo/views';
import { GalleryStyles } from '../GalleryStyles';
import { useStage } from '../runtime/stage';
import type { StoryGroup } from '../runtime/story';

const ellipsis: CardAction = { type: 'ELLIPSIS-VERT', onPress: doNothing };

type Texts = Pick<CardData, 'title' | 'typeIcon' | 'typeLabel'>;

const toCardData = (
  extraData: CardItem,
  texts: Texts,
  imageUrl: string | undefined,
  more?: Partial<CardData>,
): CardData => ({
  id: `${texts.title}${more?.disabled ? ', locked' : ''}`,
  extraData,
  title: texts.title,
  typeIcon: texts.typeIcon,
  typeLabel: texts.typeLabel,
  headerImage: imageUrl ? { uri: imageUrl } : getPlaceholderImage('playlist'),
  ...more,
});

const ofCourse = (item: CourseAndLPCardItem, cardSubAction?: CardSubAction, disabled = false) =>
  toCardData(item, { ...item, typeLabel: Labels.get('my-course', item.type) }, item.imageUrl, {
    cardAction: ellipsis,
    cardSubAction,
    disabled,
  });

const ofAsset = (item: MyAssetCardItem, cardSubAction?: CardSubAction, disabled = false) =>
  toCardData(item, item, item.imageUrl, { cardAction: ellipsis, cardSubAction, disabled });

const ofArticle = (item: ExternalContentCardItem, disabled = false) =>
  toCardData(item, item, item.imageUrl, { cardAction: ellipsis, disabled });

const ofOffer = (item: CatalogCardItem, disabled = false) =>
  toCardData(
    item,
    {
      title: item.itemName,
      typeIcon: Icons.getUntyped(item.courseType),
      typeLabel: Labels.get('catalog-course', item.courseType),
    },
    item.itemThumbnail,
    { disabled, currency: { label: 'EUR', symbol: '' }, isEcommerceActive: true },
  );

/** As high as in the client's lists. */
const Rows = ({ items }: { items: readonly CardData[] }) => {
  const { width } = useStage();
  const height = getRowHeight(width, useWindowDimensions().fontScale);
  return (
    <EdgeToEdge>
      {items.map((data) => (
        <View key={`${data.typeLabel} ${data.id}`} style={[GalleryStyles.card, { height }]}>
          <ListItem data={data} width={width} onPressCard={doNothing} />
        </View>
      ))}
    </EdgeToEdge>
  );
};

/** As wide as in a grid of two columns. */
const SingleCard = ({ data }: { data: CardData }) => {
  const { width } = useStage();
  return (
    <CenteredView>
      <View style={GalleryStyles.card}>
        <Card data={data} width={Math.min(width / 2, 220)} onPressCard={doNothing} />
      </View>
    </CenteredView>
  );
};

const downloaded: CardSubAction = { type: 'CONTENT-DOWNLOADED' };

export const myCourses: StoryGroup = {
  name: 'MyCourses',
  stories: [
    {
      name: 'List',
      draw: () => (
        <Rows
          items={[
            ofCourse(courses.elearning),
            ofCourse(courses.classroom, downloaded),
            ofCourse(courses.webinar),
            ofCourse(courses.overdue, downloaded),
            ofCourse(courses.learningPlan),
          ]}
        />
      ),
    },
    {
      name: 'Card',
      draw: ({ text, boolean }) => (
        <SingleCard
          data={ofCourse(
            { ...courses.elearning, title: text('Title', 'Qui va il titolo della card') },
            undefined,
            boolean('Disabled', false),
          )}
        />
      ),
    },
  ],
};

export const informal: StoryGroup = {
  name: 'Informal',
  stories: [
    {
      name: 'List',
      draw: () => (
        <Rows
          items={[
            ...[false, true].map((error) =>
              toCardData(
                { ...uploading, error },
                { title: `Asset ${error ? 'lost' : 'uploading'}`, typeIcon: 'media', typeLabel: uploading.typeLabel },
                converting.thumbnailUrl,
                {
                  cardAction: { type: 'PROGRESS-SPINNER', progress: 0.6, onPress: doNothing },
                },
              ),
            ),
            toCardData(
              converting,
              { title: converting.title, typeIcon: 'media', typeLabel: converting.typeLabel },
              converting.thumbnailUrl,
              {
                cardAction: { type: 'INDETERMINATE-SPINNER', onPress: doNothing },
              },
            ),
            ofAsset(assets.asset),
            ofAsset(assets.downloading, { type: 'INDETERMINATE-SPINNER' }),
            ofAsset(assets.downloaded, downloaded),
            ofAsset(assets.hidden, downloaded),
            ofAsset(assets.playlist),
          ]}
        />
      ),
    },
    {
      name: 'Card',
      draw: ({ text, boolean }) => {
        const item = {
          ...assets.asset,
          title: text('Title', 'Questa card è un oggetto di tipo link!'),
          owner: 'Mara Lindqvist',
          viewsCounter: 42,
        };
        return <SingleCard data={ofAsset(item, undefined, boolean('Disabled', false))} />;
      },
    },
  ],
};

export const external: StoryGroup = {
  name: 'External',
  stories: [
    { name: 'List', draw: ({ text }) => <Rows items={[ofArticle({ ...article, title: text('Title', HEADLINE) })]} /> },
    {
      name: 'Card',
      draw: ({ text, boolean }) => (
        <SingleCard data={ofArticle({ ...article, title: text('Title', HEADLINE) }, boolean('Disabled', false))} />
      ),
    },
  ],
};

export const catalog: StoryGroup = {
  name: 'Catalog',
  stories: [
    {
      name: 'List',
      draw: () => (
        <Rows
          items={[
            ofOffer(offers.paid),
            ofOffer(offers.paidPlan),
            ofOffer(offers.free),
            ofOffer(offers.freePlan),
            ofOffer(offers.enrolled),
            ofOffer(offers.free, true),
            ofOffer(offers.paidLongTitle, true),
          ]}
        />
      ),
    },
    {
      name: 'Card',
      draw: ({ text, boolean }) => (
        <SingleCard
          data={ofOffer({ ...offers.paid, itemName: text('Title', 'Paid course') }, boolean('Disabled', false))}
        />
      ),
    },
  ],
};
