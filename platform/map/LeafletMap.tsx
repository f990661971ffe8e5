import 'leaflet/dist/leaflet.css';
import * as Leaflet from 'leaflet';
import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { createPortal } from 'react-dom';
import { position } from '../position/position';
import { drawTownTile } from './drawTown';
import type { MapMarker, MapRegion, MapViewProps } from './MapViewProps';

const toBounds = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) =>
  Leaflet.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );

function regionOf(map: Leaflet.Map): MapRegion {
  const bounds = map.getBounds();
  return {
    latitude: map.getCenter().lat,
    longitude: map.getCenter().lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

class Town extends Leaflet.GridLayer {
  // Each tile is drawn in an event-loop task of its own, so that the browser can handle presses in between.
  createTile(coordinates: Leaflet.Coords, done: Leaflet.DoneCallback) {
    const tile = document.createElement('canvas');
    setTimeout(() => {
      if (!tile.isConnected) return;
      drawTownTile(tile, coordinates, this.getTileSize().x);
      done(undefined, tile);
    });
    return tile;
  }
}

function Pin({ map, marker, onPress }: { map: Leaflet.Map; marker: MapMarker; onPress: () => void }) {
  const [element] = useState(() => document.createElement('div'));
  const { label, coordinate, isFocused } = marker;
  const press = useEffectEvent(onPress);

  useEffect(() => {
    const icon = Leaflet.divIcon({ html: element, className: '', iconSize: undefined });
    // Keyboard users would have to pass every pin to reach the list of restaurants.
    const pin = Leaflet.marker([coordinate.latitude, coordinate.longitude], {
      icon,
      title: label,
      keyboard: false,
    }).addTo(map);
    if (isFocused) pin.setZIndexOffset(1000);
    pin.getElement()?.style.setProperty('translate', '-50% -100%');
    pin.on('click', () => press());
    return () => void pin.remove();
  }, [map, element, label, isFocused, coordinate.latitude, coordinate.longitude]);

  return createPortal(marker.content, element);
}

/** A file of its own, so that the map library loads only when needed. */
export default function LeafletMap({ ref, markers, interactive = true, showsUserLocation, ...props }: MapViewProps) {
  const [container, setContainer] = useState<HTMLElement | null>(null);
  const [map, setMap] = useState<Leaflet.Map>();
  const [initialRegion] = useState(props.initialRegion);
  const moved = useEffectEvent((region: MapRegion) => props.onRegionChangeComplete?.(region));
  const ready = useEffectEvent(() => props.onReady?.());
  const doublePressed = useEffectEvent(() => props.onDoublePress?.());

  useEffect(() => {
    if (!container) return;
    const created = Leaflet.map(container, { zoomControl: false, attributionControl: false, zoomSnap: 0, maxZoom: 18 });
    created.fitBounds(toBounds(initialRegion)).addLayer(new Town());
    created.on('moveend', () => moved(regionOf(created))).on('dblclick', () => doublePressed());
    const resizing = new ResizeObserver(() => created.invalidateSize());
    resizing.observe(container);
    setMap(created);
    return () => {
      resizing.disconnect();
      created.remove();
    };
  }, [container, initialRegion]);

  useEffect(() => {
    if (!map || !showsUserLocation) return;
    const dot = Leaflet.circleMarker([0, 0], { radius: 7, color: '#fff', fillColor: '#1a73e8', fillOpacity: 1 });
    const endWatch = position.watch(({ latitude, longitude }) => {
      // The position may arrive after the map was removed, and Leaflet would throw.
      if (map.getPane('overlayPane')) dot.setLatLng([latitude, longitude]).addTo(map);
    });
    return () => {
      endWatch();
      dot.remove();
    };
  }, [map, showsUserLocation]);

  useEffect(() => {
    if (map) ready();
  }, [map]);

  useImperativeHandle(ref, () => ({
    animateToRegion(region, durationMs) {
      // A map that another screen covers has no size, and Leaflet would throw.
      if (map?.getSize().y) map.flyToBounds(toBounds(region), { duration: durationMs / 1000 });
      else map?.panTo([region.latitude, region.longitude], { animate: false });
    },
  }));

  return (
    <section
      ref={setContainer}
      aria-label={props.accessibilityLabel}
      inert={!interactive}
      style={{ flex: 1, background: 'none' }}
    >
      {map &&
        markers.map((marker) => (
          <Pin key={marker.id} map={map} marker={marker} onPress={() => props.onMarkerPress?.(marker.id)} />
        ))}
    </section>
  );
}
