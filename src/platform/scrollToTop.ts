import type { ScrollViewInstance } from 'react-native';

/** Lets a page begin at its top when it shows next. */
export const scrollToTop = (page: ScrollViewInstance) => page.scrollTo({ y: 0, animated: false });
