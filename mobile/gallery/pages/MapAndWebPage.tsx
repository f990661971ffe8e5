import { MapView, WebView } from '@corvane/platform';
import { Image, Paragraph } from '@corvane/ui-kit';
import { useState } from 'react';
import { StoreFocusedPin, StorePin } from '../../src/assets/images/brandPins';
import { Page, Sample } from '../Sample';

const LOOP = { latitude: 41.8837, longitude: -87.6324, latitudeDelta: 0.06, longitudeDelta: 0.06 };

const PLACES = {
  'The Loop': { latitude: 41.882, longitude: -87.632 },
  'West Loop': { latitude: 41.884, longitude: -87.652 },
  'River North': { latitude: 41.895, longitude: -87.628 },
};

const HTML = `<meta name="viewport" content="width=device-width">
  <button onclick="ReactNativeWebView.postMessage('Hello from the page')">Send a message</button>`;

export function MapAndWebPage() {
  const [chosen, setChosen] = useState('The Loop');
  const [message, setMessage] = useState('No message yet');

  const markers = Object.entries(PLACES).map(([id, coordinate]) => ({
    id,
    coordinate,
    label: id,
    content: (
      <Image
        source={id === chosen ? StoreFocusedPin : StorePin}
        resizeMode="contain"
        style={{ width: 36, height: 48 }}
      />
    ),
  }));

  return (
    <Page>
      <Sample title="MapView">
        <MapView initialRegion={LOOP} markers={markers} onMarkerPress={setChosen} style={{ height: 300 }} />
        <Paragraph>{chosen}</Paragraph>
      </Sample>
      <Sample title="WebView" style={{ height: 100 }}>
        <WebView title="A page" source={{ html: HTML }} onMessage={({ data }) => setMessage(data)} />
        <Paragraph>{message}</Paragraph>
      </Sample>
    </Page>
  );
}
