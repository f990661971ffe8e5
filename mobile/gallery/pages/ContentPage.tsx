import {
  BannerPrimary,
  BannerSecondary,
  Carousel,
  ContentfulRichText,
  DetailsHeader,
  ERichTextMarkTypes,
  ERichTextNodeTypes,
  InfoCard,
  ProductItemSkeleton,
  type RichTextNode,
  SearchBarList,
} from '@corvane/ui-kit';
import { LONG_TEXT, Page, SAMPLE_PICTURE, Sample } from '../Sample';

const { DOCUMENT, PARAGRAPH, TEXT, HYPERLINK, IMAGE } = ERichTextNodeTypes;

const STATEMENT: RichTextNode = {
  nodeType: DOCUMENT,
  content: [
    {
      nodeType: PARAGRAPH,
      content: [
        { nodeType: IMAGE, data: { target: { fields: { icon: { fields: { file: { url: SAMPLE_PICTURE } } } } } } },
        { nodeType: TEXT, value: ' 2,000 calories a day is used for general nutrition advice, ' },
        { nodeType: TEXT, value: 'but calorie needs vary. ', marks: [{ type: ERichTextMarkTypes.ITALIC }] },
        {
          nodeType: HYPERLINK,
          data: { target: { fields: { nameInUrl: 'nutrition' } } },
          content: [{ nodeType: TEXT, value: 'Nutrition guide' }],
        },
      ],
    },
  ],
};

const PICKS = Array.from({ length: 200 }, (_, index) => `Pick ${index + 1}`);

const PLACES = [
  { street: '233 South Wacker Drive', town: 'Chicago, IL, USA' },
  { street: LONG_TEXT, town: '' },
];

const offer = {
  url: SAMPLE_PICTURE,
  description: 'Two sandwiches for the price of one, on Tuesdays.',
  linkText: 'View details',
  cardDetailsTitle: 'Two for one',
  cardDetailsDescription: 'At participating stores.',
  showButton: true,
  buttonText: 'Order now',
};

export function ContentPage() {
  return (
    <Page>
      <Sample title="Carousel of 200, and while loading" style={{ marginHorizontal: -20 }}>
        <Carousel
          testID="picks"
          data={PICKS}
          keyExtractor={(pick) => pick}
          renderItem={({ item }) => (
            <InfoCard title={item} subtitle="Ready in minutes" style={{ width: 160, marginRight: 10 }} />
          )}
          renderCaption={({ composeContainerStyles }) => (
            <DetailsHeader style={composeContainerStyles({ margin: 20, marginTop: 0 })}>Top picks</DetailsHeader>
          )}
        />
      </Sample>
      <Carousel
        isLoading
        data={PICKS.slice(0, 3)}
        keyExtractor={(pick) => pick}
        renderItem={() => <ProductItemSkeleton />}
      />
      <Sample title="ContentfulRichText">
        <ContentfulRichText
          data={STATEMENT}
          baseUrl="https://example.com"
          imageProps={{ style: { width: 12, height: 12 } }}
        />
      </Sample>
      <Sample title="BannerPrimary, BannerSecondary">
        <BannerPrimary
          {...offer}
          title="Two for one"
          badgeText="New"
          badgeFontColor="#FFFFFF"
          badgeBackgroundColor="#1F2937"
        />
        <BannerSecondary {...offer} descriptionFontSize="16" />
        <BannerPrimary
          {...offer}
          url={undefined}
          title={LONG_TEXT}
          titleFontColor="#1F2937"
          description="No picture"
          descriptionFontColor="#1F2937"
          linkText=""
          showButton={false}
        />
      </Sample>
      <Sample title="InfoCard">
        <InfoCard iconName="gift" title="Deals" titleCount="3" subtitle="See what is waiting for you" />
        <InfoCard iconName="personal" isIconActive title={LONG_TEXT} subtitle={LONG_TEXT} />
      </Sample>
      <Sample title="SearchBarList" style={{ height: 170 }}>
        <SearchBarList
          list={PLACES}
          getId={({ street }) => street}
          getMainText={({ street }) => street}
          getSecondaryText={({ town }) => town}
          onItemPress={() => {}}
        />
      </Sample>
    </Page>
  );
}
