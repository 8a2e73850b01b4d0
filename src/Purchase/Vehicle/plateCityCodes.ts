const NUMBER_OF_CITIES = 81;

/** What the plates of each city begin with: "01" to "81". */
const plateCityCodes = Array.from({ length: NUMBER_OF_CITIES }, (_, index) => ({
  value: String(index + 1).padStart(2, '0'),
}));

export default plateCityCodes;
