using Engine.UI;

namespace Game;

/// <summary>Chooses the emblem of a guild that is to be founded.</summary>
public sealed partial class UIGuildPage_Emblem : UIComponent
{
    [Authored] private EmblemPicker _picker = null!;
    [Authored] private Button _nextBtn = null!;

    private UIGuildPage? _guildPage;
    private bool _newOpen;

    /// <param name="newOpen">Begins with any emblem; else with the one chosen before.</param>
    public void Init(UIGuildPage guildPage, bool newOpen)
    {
        (_guildPage, _newOpen) = (guildPage, newOpen);
        _nextBtn.OnClick.Set(OnClick_NextBtn);
        if (newOpen) _picker.SelectRandom();
        else _picker.Refresh();
    }

    public int GetGuildEmblemId() => _picker.EmblemId;

    public void OnClick_NextBtn() => _guildPage!.OnOpen_GuildCreate(_newOpen, GetGuildEmblemId());
}
