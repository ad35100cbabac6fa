import { AcceptableExtraHeaders } from '@/api/developerRequests';
import { ToggleExtraHeaders } from './extraHeaders';
import { OptionBox } from './OptionBox';
import { SettingsPart } from './SettingsPart';

/** Which test headers every request carries. */
export const DevExtraHeaderSelector = ({ extraHeaders }: { extraHeaders: readonly string[] }) => (
  <SettingsPart title="Extra Headers:">
    {AcceptableExtraHeaders.map(({ id, description }) => (
      <OptionBox
        key={id}
        id={id}
        title={description}
        isSelected={extraHeaders.includes(id)}
        onPress={() => void ToggleExtraHeaders(id)}
      />
    ))}
  </SettingsPart>
);
