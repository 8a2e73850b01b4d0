/** Draws and collects what the app shows but the repository does not hold. */
import './fonts/index.ts';
import './icons/index.ts';
import './animations/index.ts';
import './pictures/index.ts';
import './map/index.ts';
