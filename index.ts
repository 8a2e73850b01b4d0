import { registerRootComponent } from 'expo';

// Browser tests also look at the shared controls by themselves, and measurements at an empty page.
const page = process.env.EXPO_PUBLIC_PAGE;

registerRootComponent(
  page === 'gallery'
    ? require('./e2e/gallery/Gallery').Gallery
    : page === 'blank'
      ? require('./scripts/bench/Blank').Blank
      : require('./src/Root').Root,
);
