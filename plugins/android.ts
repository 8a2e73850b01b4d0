import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
  withDangerousMod,
  withGradleProperties,
  withMainActivity,
  withPlugins,
} from 'expo/config-plugins';

const withOurManifest: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    // A phone whose own language is Arabic would mirror the Turkish screens.
    application.$['android:supportsRtl'] = 'false';
    // A library that wants one of these otherwise would stop the build.
    application.$['tools:replace'] =
      'android:supportsRtl,android:allowBackup,android:fullBackupContent,android:dataExtractionRules';
    return project;
  });

/**
 * The link that opened the app counts once. Android would hand it over again when the customer comes back
 * to an app that it has ended in the background, or that he himself has closed.
 */
const withLinksFollowedOnce: ConfigPlugin = (config) =>
  withMainActivity(config, (project) => {
    project.modResults.contents = CodeGenerator.mergeContents({
      src: project.modResults.contents,
      newSrc: [
        '    val history = android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY',
        '    if (savedInstanceState != null || (intent.flags and history) != 0) intent.data = null',
      ].join('\n'),
      anchor: /super\.onCreate\(/,
      offset: 0,
      tag: 'links-followed-once',
      comment: '    //',
    }).contents;
    return project;
  });

const gradleProperties = {
  // The push service would bring a module that looks where the customer is.
  'onesignal.disableLocation': 'true',
  // A release with this many native libraries runs out of what the generated project allows.
  'org.gradle.jvmargs': '-Xmx4096m -XX:MaxMetaspaceSize=1024m',
};

const withGradleSettings: ConfigPlugin = (config) =>
  withGradleProperties(config, (project) => {
    const { updateAndroidBuildProperty } = AndroidConfig.BuildProperties;
    for (const [name, value] of Object.entries(gradleProperties)) {
      updateAndroidBuildProperty(project.modResults, name, value);
    }
    return project;
  });

/**
 * Release builds shorten the names of classes, and leave out those that seem unused. The attribution
 * service looks for these by name, the view of PDF documents from its native code.
 */
const withNamedClasses: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const rules = join(project.modRequest.platformProjectRoot, 'app/proguard-rules.pro');
      const { contents } = CodeGenerator.mergeContents({
        src: readFileSync(rules, 'utf8'),
        newSrc: [
          '-keep class com.adjust.sdk.** { *; }',
          '-keep class com.android.installreferrer.** { *; }',
          '-keep class com.google.android.gms.ads.identifier.** { *; }',
          '-keep class io.legere.** { *; }',
        ].join('\n'),
        anchor: /Add any project specific keep options here/,
        offset: 1,
        tag: 'named-classes',
        comment: '#',
      });
      writeFileSync(rules, contents);
      return project;
    },
  ]);

/** A release tells the crash reports what its classes were called. Nobody takes that for a made-up app. */
const withKnownCrashReports: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (project) => {
    project.modResults.contents = CodeGenerator.mergeContents({
      src: project.modResults.contents,
      newSrc: [
        "tasks.matching { it.name.startsWith('uploadCrashlyticsMappingFile') }.configureEach {",
        "    enabled = !file('google-services.json').text.contains('poliksa-development')",
        '}',
      ].join('\n'),
      anchor: /^android {/m,
      offset: 0,
      tag: 'crash-reports',
      comment: '//',
    }).contents;
    return project;
  });

const withAndroidProject: ConfigPlugin = (config) =>
  withPlugins(config, [
    withOurManifest,
    withLinksFollowedOnce,
    withGradleSettings,
    withNamedClasses,
    withKnownCrashReports,
  ]);

export default withAndroidProject;
