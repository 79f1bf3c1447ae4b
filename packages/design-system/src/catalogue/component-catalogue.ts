/*
 * Holds the list of all examples that the catalogue offers and the search over it. Each entry ties
 * a title to an example component, and entries are collected in groups with a name and a
 * description. The list is built once when the module loads and is never changed; findComponents
 * derives a reduced copy from it for each search text. The catalogue page draws what that function
 * returns, without filtering any further.
 */
import type { ComponentType } from 'react';
import { NestedButtons, ReadingOrder } from './examples/accessibility';
import { ButtonExample, LinkExample, PressableExample, ShareButtonExample } from './examples/actions';
import {
  BannerExample,
  CardExample,
  CollapsibleExample,
  LayerExample,
  ShadowExample,
  SliderExample,
} from './examples/containment';
import {
  CheckboxExample,
  DropdownExample,
  InputExample,
  InputLabelExample,
  InputWithIconExample,
  MultiSliderExample,
  NumberStepperExample,
  RadioButtonExample,
  SwitchExample,
} from './examples/forms';
import { EmptyViewExample, SeparatorExample, SkeletonExample, TableExample, ViewExample } from './examples/others';
import {
  HighlightedTextExample,
  SearchFieldButtonExample,
  SearchFieldExample,
  SearchFormExample,
} from './examples/search';
import { HeadingExample, ListExample, TextExample } from './examples/texts';

export interface CatalogueEntry {
  /**
   * The heading of the entry and at the same time the one thing the search looks at. A title may
   * name several components, as in "Input, InputField", so that either name finds it.
   */
  title: string;
  /**
   * Serves the catalogue page as React key, so it has to be unique within its group. It is not
   * shown and not searched.
   */
  key: string;
  /**
   * Rendered without props, so an example has to bring along all its data and state itself.
   */
  component: ComponentType;
}

export interface CatalogueGroup {
  /**
   * Also the React key of the group, so no two groups may share a name.
   */
  groupName: string;
  description: string;
  components: CatalogueEntry[];
}

/**
 * The order here is the order on the page, for groups as well as for the entries within them. A
 * new example appears once it is imported above and listed in a group.
 */
export const componentCatalogue: CatalogueGroup[] = [
  {
    groupName: 'Accessibility',
    description: 'Examples for known accessibility issues',
    components: [
      { title: 'Reihenfolge von klickbaren Elementen', key: 'accessibilityOrder', component: ReadingOrder },
      { title: 'Verschachtelung von klickbaren Elementen', key: 'accessibility', component: NestedButtons },
    ],
  },
  {
    groupName: 'Actions',
    description: 'Components that trigger actions',
    components: [
      { title: 'Button', key: 'button', component: ButtonExample },
      { title: 'Link', key: 'link', component: LinkExample },
      { title: 'Pressable', key: 'pressable', component: PressableExample },
      { title: 'ShareButton', key: 'sharebutton', component: ShareButtonExample },
    ],
  },
  {
    groupName: 'Forms',
    description: 'Components that are used to input data',
    components: [
      { title: 'Checkbox, CheckboxField', key: 'checkbox', component: CheckboxExample },
      { title: 'Dropdown, DropdownField', key: 'dropdown', component: DropdownExample },
      { title: 'Input, InputField', key: 'input', component: InputExample },
      { title: 'InputLabel', key: 'inputlabel', component: InputLabelExample },
      { title: 'InputWithIcon', key: 'inputwithicon', component: InputWithIconExample },
      { title: 'MultiSlider', key: 'multislider', component: MultiSliderExample },
      { title: 'NumberStepper', key: 'numberstepper', component: NumberStepperExample },
      { title: 'RadioButton, RadioButtonField', key: 'radiobutton', component: RadioButtonExample },
      { title: 'Switch', key: 'switch', component: SwitchExample },
    ],
  },
  {
    groupName: 'Text',
    description: 'Components that display text',
    components: [
      { title: 'Heading', key: 'heading', component: HeadingExample },
      { title: 'Text', key: 'text', component: TextExample },
      { title: 'List', key: 'list', component: ListExample },
    ],
  },
  {
    groupName: 'Containment',
    description: 'Components that contain other components',
    components: [
      { title: 'Banner', key: 'banner', component: BannerExample },
      { title: 'Card', key: 'card', component: CardExample },
      { title: 'Collapsible', key: 'collapsible', component: CollapsibleExample },
      { title: 'Layer', key: 'layer', component: LayerExample },
      { title: 'Slider', key: 'slider', component: SliderExample },
      { title: 'Shadow', key: 'shadow', component: ShadowExample },
    ],
  },
  {
    groupName: 'Search',
    description: 'Components that help with searching',
    components: [
      { title: 'HighlightedText', key: 'highlightedtext', component: HighlightedTextExample },
      { title: 'SearchForm', key: 'searchform', component: SearchFormExample },
      { title: 'SearchField', key: 'SearchField', component: SearchFieldExample },
      { title: 'SearchFieldButton', key: 'SearchFieldButton', component: SearchFieldButtonExample },
    ],
  },
  {
    groupName: 'Others',
    description: 'Other components',
    components: [
      { title: 'EmptyView', key: 'emptyview', component: EmptyViewExample },
      { title: 'Separator', key: 'separator', component: SeparatorExample },
      { title: 'Skeleton', key: 'skeleton', component: SkeletonExample },
      { title: 'Table', key: 'table', component: TableExample },
      { title: 'View', key: 'veiw', component: ViewExample },
    ],
  },
];

/** The groups with the entries whose titles contain the text, in any case. */
export function findComponents(searchText: string): CatalogueGroup[] {
  // Both sides are put into lower case, otherwise "slider" would miss "Slider". Apart from case
  // the text is compared as typed, spaces included.
  const wanted = searchText.toLowerCase();
  // For "SLIDER", Forms keeps just MultiSlider and Containment just Slider; the other groups end
  // up without entries and are dropped. Names and descriptions of groups do not count: "forms"
  // occurs in no title, so the result is an empty array. The spread makes a new group object,
  // which keeps the shared list intact, while the entries themselves are passed on as they are.
  // Dropping empty groups has to come second, since the number of matches is known only after the
  // inner filter. An empty text is contained in every title and returns everything.
  return componentCatalogue
    .map(group => ({
      ...group,
      components: group.components.filter(({ title }) => title.toLowerCase().includes(wanted)),
    }))
    .filter(group => group.components.length > 0);
}
