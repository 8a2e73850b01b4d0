/*
 * A navigator that shows its routes as pages with a scrolling strip of tabs above them. The
 * TabRouter state is the one source for the page in view: the strip and the pager both receive its
 * index and both report changes through the same function, which navigates by name. Neither keeps
 * a page of its own, so a press and a swipe end in the same state. The strip also scrolls itself
 * whenever the page changes.
 */
import {
  createNavigatorFactory,
  type NavigatorTypeBagBase,
  TabRouter,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { Gradients } from '../../Components/Gradients';
import { Pressable } from '../../Components/Pressable';
import { Text } from '../../Components/Text';
import { fireBaseController } from '../../controllers/fireBaseController';
import { Pager } from '../../platform/pager';
import { useColors } from '../../theme';

interface TabTypes extends NavigatorTypeBagBase {
  /**
   * No route takes params. What a screen needs has to reach it in another way, such as a render
   * function as its child.
   */
  ParamList: Record<string, undefined>;
  Navigator: typeof ClaimFileTabs;
}

/** Routes side by side, each with its name on a tab: <Tab.Navigator><Tab.Screen name="…" /> */
export const Tab: TypedNavigator<TabTypes> = createNavigatorFactory(ClaimFileTabs)();

/**
 * This is a route name and a tab label in one. The tab bar compares against it to log a press, so
 * the screen has to be registered with this constant for that to work.
 */
export const EXPERTS = 'Eksper / Servis Bilgileri';

function ClaimFileTabs({ children }: PropsWithChildren) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, {
    children,
    // The way back leaves the file.
    backBehavior: 'none',
  });
  // The names keep the order of the routes, so a position in this list is also a page number.
  const names = state.routes.map(({ name }) => name);
  // With routes A, B and C, page 2 navigates to C. The router then sets its index to 2, and that
  // moves both the strip and the pager.
  const open = (page: number) => navigation.navigate(names[page] ?? '');
  return render(
    <>
      <ClaimFileTabBar names={names} page={state.index} onPress={open} />
      <View style={styles.pages}>
        <Pager page={state.index} onPage={open} isWithinPage>
          {state.routes.map(({ key }) => (
            <View key={key} style={styles.page}>
              {descriptors[key]?.render()}
            </View>
          ))}
        </Pager>
        <Gradients top height={8} />
      </View>
    </>,
  );
}

interface ClaimFileTabBarProps {
  names: string[];
  page: number;
  onPress: (page: number) => void;
}

/** More tabs than fit side by side. */
function ClaimFileTabBar({ names, page, onPress }: ClaimFileTabBarProps) {
  const { primary } = useColors();
  const strip = useRef<ScrollViewInstance>(null);
  // The left edge of each tab, filled in by onLayout. It is a ref because a new measurement should
  // not cause a render.
  const lefts = useRef<number[]>([]);
  // A tab whose left edge is at 300 makes the strip scroll to 300 - 72 = 228, which leaves 72
  // points in view before it. A tab that has not been measured counts as being at 0.
  useEffect(() => {
    strip.current?.scrollTo({ x: (lefts.current[page] ?? 0) - PART_OF_TAB_BEFORE });
  }, [page]);

  return (
    <View>
      <ScrollView
        ref={strip}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {names.map((name, position) => {
          const isSelected = position === page;
          return (
            <Pressable
              key={name}
              role="tab"
              aria-selected={isSelected}
              hitSlop={4}
              onPress={() => {
                // Only a press on the tab is logged here. Reaching the page by a swipe goes
                // through the pager and does not pass this line.
                if (name === EXPERTS) fireBaseController().logEvents('eksper_servis_bilgisi', {});
                onPress(position);
              }}
              onLayout={({ nativeEvent }) => {
                lefts.current[position] = nativeEvent.layout.x;
              }}
              style={[
                styles.tab,
                { borderColor: primary, backgroundColor: isSelected ? primary : 'white' },
              ]}
            >
              <Text typography="h4" style={{ color: isSelected ? 'white' : primary }}>
                {name}
              </Text>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

/** Stays in sight, to show that there is one. */
const PART_OF_TAB_BEFORE = 72;

/**
 * The tab's radius is half its height of 36, which makes its ends fully round.
 */
const styles = StyleSheet.create({
  strip: { gap: 8, paddingTop: 12, paddingBottom: 4, paddingHorizontal: 24 },
  tab: {
    justifyContent: 'center',
    height: 36,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 18,
  },
  pages: { flex: 1 },
  page: { flex: 1 },
});
