/**
 * The app's icon names and the Phosphor drawings behind them, in the order of the set.
 *
 * Screens outline icons up to twenty times thicker than drawn here, so a drawing with few, widely
 * spaced lines beats a richer one.
 */
export const drawings = {
  send_email: 'paper-plane-tilt-thin',
  'location-arrow': 'navigation-arrow-thin',
  send_email_2: 'envelope-simple-thin',
  call: 'phone-call-thin',
  Buy: 'shopping-cart-simple-thin',

  'Arrow-1-Bottom': 'caret-down-thin',
  'Arrow-1-Right': 'caret-right-thin',
  'Arrow-1-Top': 'caret-up-thin',
  'Arrow-2-Right': 'arrow-right-thin',
  Checkmark: 'check-thin',
  Cross: 'x-thin',
  Edit: 'pencil-simple-thin',
  Filters: 'sliders-horizontal-thin',
  Home: 'house-thin',
  Info: 'info-thin',
  Logout: 'sign-out-thin',
  Menu: 'list-thin',
  Question: 'question-thin',
  Search: 'magnifying-glass-thin',
  Trash: 'trash-thin',
  Upload: 'upload-simple-thin',
  Warning: 'warning-thin',
  InactiveNotification: 'bell-thin',

  Document: 'file-text-thin',
  Offers: 'clipboard-text-thin',
  Pdf: 'file-pdf-thin',
  Policy: 'shield-check-thin',
  Compare: 'arrows-left-right-thin',
  Campaign: 'megaphone-thin',
  Gift: 'gift-thin',
  Sales: 'tag-thin',

  Location: 'map-pin-thin',
  OptionalMarkerOne: 'map-pin-line-thin',
  Distance: 'path-thin',

  Phone: 'phone-thin',
  send: 'paper-plane-right-thin',
  'tools-2': 'wrench-thin',

  // Health covers: in vitro fertilisation, and birth.
  BabyGuarantee: 'baby-thin',
  BirthGuarentee: 'baby-carriage-thin',

  // Two steps before a phone is handed in for repair: unlock it, and take off its accessories.
  Cart: 'lock-key-thin',
  Voice: 'headphones-thin',

  Calendar: 'calendar-blank-thin',
  Clock: 'clock-thin',
  Bookmark: 'bookmark-simple-thin',
  'Bookmark-Filled': 'bookmark-simple-fill',
  // One mark of a rating from one to five.
  Badge: 'star-fill',
  // Lies under the white text of a discount.
  Bubble: 'circle-wavy-fill',
};
