import { readFileSync, writeFileSync } from 'node:fs';
import {
  CodeGenerator,
  type ConfigPlugin,
  IOSConfig,
  withDangerousMod,
  withInfoPlist,
  withPlugins,
  withPodfile,
  withPodfileProperties,
} from 'expo/config-plugins';

/**
 * Firebase's own plugin adds its start before a line that the app delegate no longer has. It leaves
 * out what is there already, so this goes first: of such changes to files, the last plugin's are
 * made first.
 */
const withFirebaseStarted: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'ios',
    (project) => {
      const appDelegate = IOSConfig.Paths.getAppDelegateFilePath(project.modRequest.projectRoot);
      const { contents } = CodeGenerator.mergeContents({
        src: readFileSync(appDelegate, 'utf8'),
        newSrc: '    FirebaseApp.configure()',
        anchor: /return super\.application\(application, didFinishLaunchingWithOptions/,
        offset: 0,
        tag: 'start-firebase',
        comment: '    //',
      });
      writeFileSync(appDelegate, contents);
      return project;
    },
  ]);

/** Firebase is partly written in Swift, and its pods link only as frameworks. */
const withFrameworks: ConfigPlugin = (config) =>
  withPodfileProperties(config, (project) => {
    project.modResults['ios.useFrameworks'] = 'static';
    return project;
  });

/** The push service would bring a module that looks where the customer is. */
const withoutPushLocation: ConfigPlugin = (config) =>
  withPodfile(config, (project) => {
    project.modResults.contents = CodeGenerator.mergeContents({
      src: project.modResults.contents,
      newSrc: "ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'",
      anchor: /^prepare_react_native_project!/m,
      offset: 0,
      tag: 'push-location',
      comment: '#',
    }).contents;
    return project;
  });

/** The app stays upright but for the tables that compare packages. */
const withTurningTables: ConfigPlugin = (config) =>
  withInfoPlist(config, (project) => {
    project.modResults.UISupportedInterfaceOrientations = [
      'UIInterfaceOrientationPortrait',
      'UIInterfaceOrientationLandscapeLeft',
      'UIInterfaceOrientationLandscapeRight',
    ];
    return project;
  });

const withIosProject: ConfigPlugin = (config) =>
  withPlugins(config, [
    withFirebaseStarted,
    withFrameworks,
    withoutPushLocation,
    withTurningTables,
  ]);

export default withIosProject;
