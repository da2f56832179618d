using Engine.UI;

namespace Game;

/// <summary>Chooses whose lines the tab of all kinds counts as read.</summary>
public sealed partial class UIFilterSetting : ChatSheet
{
    /// <summary>For each kind of channel but the first, which is all of them.</summary>
    [Authored] private Toggle[] linkToggles = [];
    [Authored] private Button linkOptionButtonClose = null!;
    [Authored] private Button linkBlockListOpen = null!;
    private bool[] _togglesOptionSetting = [];

    /// <param name="onToggle">Gets all options whenever one has changed.</param>
    public void OpenFilterSetting(bool[] togglesOption, Action<bool[]> onToggle, Action openBlockList)
    {
        _togglesOptionSetting = [.. togglesOption];
        for (var i = 0; i < linkToggles.Length && i + 1 < togglesOption.Length; i++)
        {
            var kind = i + 1;
            linkToggles[i].SetSilently(togglesOption[kind]);
            linkToggles[i].OnValueChanged.Set(isOn =>
            {
                _togglesOptionSetting[kind] = isOn;
                onToggle(_togglesOptionSetting);
            });
        }
        linkOptionButtonClose.OnClick.Set(Close);
        linkBlockListOpen.OnClick.Set(() =>
        {
            Close();
            openBlockList();
        });
        Show();
    }
}
