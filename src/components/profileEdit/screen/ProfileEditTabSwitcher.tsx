/*
 * Draws the two tabs, profile and posts. The chosen tab is kept by the parent: a press only calls
 * setActiveTab, and the selection moves with the next render.
 */
import { VVGenericTabs } from '@/components/user-interface/header/VVGenericTabs';
import { Language } from '@/localization/Language';
import { EProfileEditTabs } from './EProfileEditTabs';

type Props = { activeTab: EProfileEditTabs; setActiveTab: (tab: EProfileEditTabs) => void };

/** The profile, or what the member has posted. */
export function ProfileEditTabSwitcher({ activeTab, setActiveTab }: Props) {
  // Builds both entries alike, so exactly the one whose name equals activeTab is selected.
  const tab = (name: EProfileEditTabs, title: string) => ({
    title,
    isSelected: activeTab === name,
    onPress: () => setActiveTab(name),
  });
  return (
    <VVGenericTabs
      elements={[
        tab(EProfileEditTabs.edit, Language('edit_my_profile')),
        tab(EProfileEditTabs.feed, Language('edit_my_posts')),
      ]}
    />
  );
}
