using Engine.UI;

namespace Game;

/// <summary>Where a player without a guild begins.</summary>
public sealed partial class UIGuildPage_NewGuild : UIComponent
{
    [Authored] private Button _createGuildBtn = null!;
    [Authored] private Button _joinGuildBtn = null!;

    /// <summary>A guild invites the player.</summary>
    [Authored] private SceneObject _dot = null!;

    public void Init(UIGuildPage guildPage)
    {
        _createGuildBtn.OnClick.Set(() => guildPage.OnOpen_GuildEmblem(true));
        _joinGuildBtn.OnClick.Set(guildPage.OnOpen_JoinGuild);
        _dot.SetActive(GuildManager.InvitedList is { Count: > 0 });
    }
}
