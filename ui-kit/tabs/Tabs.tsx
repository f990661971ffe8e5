import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { LARGEST_SCALE_IN_SMALL_SPACES, Text } from '../elements/Text';
import { Touchable } from '../elements/Touchable';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/iconNames';
import { composeStyles } from '../styles/composeStyles';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ColorToken, ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';

export enum ETabsComponents {
  Tabs = 'Tabs',
}

/** For tabs inside a page. `DEFAULT_TAB_BAR_HEIGHT` is for the app's tab bar. */
export const TAB_DEFAULT_HEIGHT = 44;

const defaultStyles = defineStyles({
  container: { flexDirection: 'row', minHeight: TAB_DEFAULT_HEIGHT },
  itemWrapper: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: 'grey.6',
    backgroundColor: 'transparent',
  },
  itemWrapperGrow: { flex: 0, flexGrow: 1, flexShrink: 1 },
  tabName: { flexShrink: 1, color: 'grey.4', fontSize: 18, lineHeight: 18, marginLeft: 12, textTransform: 'uppercase' },
  smallerTabNameMargin: { marginLeft: 6 },
  activeTabName: { color: 'common.white' },
  activeBorder: { position: 'absolute', bottom: 0, left: 0, width: '100%', height: 4 },
  icon: {},
});

// With `flex: 0`, browsers would ignore the width of the tab's content.
const BY_CONTENT = { flex: undefined, flexBasis: 'auto' } as const;

export interface TabItem<Name extends string = string> {
  name: Name;
  /** `name` by default. */
  text?: string;
  icon?: IconName;
  iconSize?: number;
  /** Replaces icon and label. */
  overrideComponent?: ReactNode;
}

export interface TabsProps<Name extends string = string> extends ViewProps {
  tabs: readonly TabItem<Name>[];
  activeTab?: Name;
  onTabPress: (name: Name) => void;
  defaultIconSize?: number;
  tabIconColor?: ColorToken;
  activeTabIconColor?: ColorToken;
  tabItemContainerStyle?: AnyStyle;
  activeBorderStyles?: AnyStyle;
  tabNameStyles?: AnyStyle;
  activeTabNameStyles?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** The caller stores the selection, and passes it as `activeTab`. */
export function Tabs<Name extends string>(ownProps: TabsProps<Name>) {
  const { baseProps, baseStyles } = useComponent<ComponentThemeEntry<TabsProps<Name>>>(ETabsComponents.Tabs);
  const {
    tabs,
    activeTab,
    onTabPress,
    defaultIconSize = 14,
    tabIconColor = 'grey.4',
    activeTabIconColor = 'common.white',
    tabItemContainerStyle,
    activeBorderStyles,
    tabNameStyles,
    activeTabNameStyles,
    styles: ownStyles,
    style,
    ...rest
  } = { ...baseProps, ...ownProps };
  const themed = useThemedStyles(defaultStyles, baseStyles);
  const styles = composeStyles(
    themed,
    ownStyles,
    {
      itemWrapper: tabItemContainerStyle,
      activeBorder: activeBorderStyles,
      tabName: tabNameStyles,
      activeTabName: activeTabNameStyles,
    },
    tabs.length > 2 && { itemWrapper: themed.itemWrapperGrow, tabName: themed.smallerTabNameMargin },
  );
  const tabStyle = styles.itemWrapper.flex === 0 ? { ...styles.itemWrapper, ...BY_CONTENT } : styles.itemWrapper;

  return (
    <View role="tablist" {...rest} style={[styles.container, style]}>
      {tabs.map(({ name, text, icon, iconSize, overrideComponent }) => {
        const label = text || name;
        const isActive = name === activeTab;
        return (
          <Touchable
            key={name}
            role="tab"
            aria-selected={isActive}
            aria-label={label}
            testID={`tabButton - ${label}`}
            onPress={() => onTabPress(name)}
            style={tabStyle}
          >
            {overrideComponent || (
              <>
                <Icon
                  name={icon}
                  size={iconSize || defaultIconSize}
                  color={isActive ? activeTabIconColor : tabIconColor}
                  style={styles.icon}
                />
                <Text
                  maxFontSizeMultiplier={LARGEST_SCALE_IN_SMALL_SPACES}
                  style={[styles.tabName, isActive && styles.activeTabName]}
                >
                  {label}
                </Text>
              </>
            )}
            {isActive && <View style={styles.activeBorder} />}
          </Touchable>
        );
      })}
    </View>
  );
}
