import { createStore } from './createStore';

/** The name of the route on screen: the first part of every test identifier. */
export const usePageStore = createStore({ name: 'usePageStore', belongsTo: 'app' }, () => ({
  pageName: '',
}));
