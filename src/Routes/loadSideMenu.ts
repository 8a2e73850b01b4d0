/** Everything behind the start. It is fetched while the splash plays. */
export const loadSideMenu = () => import('./SideMenu');
