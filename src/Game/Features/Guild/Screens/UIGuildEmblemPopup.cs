/*
 * Lets the player pick an emblem, beginning with the guild's present one, and hands the picked id
 * to OnSaveEvent when saved. The other ways out close the popup without calling it.
 */
using Engine.UI;

namespace Game;

/// <summary>Chooses another emblem for the guild. It only tells which; who opened it has that sent.</summary>
public sealed partial class UIGuildEmblemPopup : UIPopup
{
    [Authored] private EmblemPicker _picker = null!;
    [Authored] private Button _exitBtn = null!;
    [Authored] private Button _saveBtn = null!;

    public Action<int>? OnSaveEvent { get; set; }

    public int GetGuildEmblemId() => _picker.EmblemId;

    public void OnClick_SaveBtn()
    {
        OnSaveEvent?.Invoke(GetGuildEmblemId());
        OnClose(false);
    }

    public void OnBackButton() => OnClose(false);

    public void OnTapClose() => OnClose(false);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        // Without guild tables the picker begins with emblem 0.
        _picker.Select(GuildManager.Tables?.info.guild_mark ?? 0);
        _exitBtn.OnClick.Set(OnBackButton);
        _saveBtn.OnClick.Set(OnClick_SaveBtn);
    }
}
