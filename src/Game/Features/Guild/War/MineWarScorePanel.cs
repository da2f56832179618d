/*
 * Writes the state of the mine war into the texts, emblems and player slots of a panel. Show
 * refreshes the own numbers and both sides together, while UpdateMyInfo and UpdateRankerInfo do
 * one half each. The time is separate: ShowTimeLeft counts down to the scheduled end and
 * ShowPlayTime writes a fixed span, both into the same text. Nothing here listens for changes, so
 * the owner of the panel has to call again when the state has changed.
 */
using DB;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>How a mine war stands: the own numbers, both guilds, and who is ahead on each side. Three screens show it, each in its words.</summary>
public sealed partial class MineWarScorePanel : UIComponent
{
    private const string Nothing = "-";

    [Authored] private TextGraphic? _rankingText;
    [Authored] private TextGraphic? _killCountTitle;
    [Authored] private TextGraphic? _killCountText;
    [Authored] private TextGraphic? _mineralPointText;
    [Authored] private TextGraphic _playTimeText = null!;
    [Authored] private UI_DyeImage _attackTeamEmblem = null!;
    [Authored] private UI_DyeImage _defenseTeamEmblem = null!;
    [Authored] private TextGraphic _attackTeamPoint = null!;
    [Authored] private TextGraphic _defenseTeamPoint = null!;
    [Authored] private UIGuildMineWarPlayerStateSlot[] _attackPlayerStateSlot = [];
    [Authored] private UIGuildMineWarPlayerStateSlot[] _defensePlayerStateSlot = [];

    /// <summary>The number of the text for attackers; the next one is that of defenders.</summary>
    [Authored] private int _ownTitle;

    /// <summary>As <see cref="_ownTitle"/>, for the sum of a side.</summary>
    [Authored] private int _total;

    /// <summary>
    /// No real countdown gives this value, so the first call of ShowTimeLeft writes its text.
    /// </summary>
    private int _shownSeconds = int.MinValue;

    private static GuildManager.MineWarState War => GuildManager.MineWarInfo;

    public void Show()
    {
        UpdateMyInfo();
        UpdateRankerInfo();
    }

    /// <summary>The time until the war must end; below zero when it is late.</summary>
    public void ShowTimeLeft()
    {
        var left = MineWarTimes.ScheduledEnd - NetworkDevice.Now;
        // Lets the method be called each frame: the text is built again only when the whole second
        // has changed.
        if ((int)left.TotalSeconds == _shownSeconds) return;
        _shownSeconds = (int)left.TotalSeconds;
        _playTimeText.Text = MineWarTimes.Text(left);
    }

    public void ShowPlayTime() => _playTimeText.Text = $"{War._totalPlayTime.Minutes:D2}:{War._totalPlayTime.Seconds:D2}";

    public void UpdateMyInfo()
    {
        // A panel without the title has no part for the own numbers, so it is left out here and
        // still shows both sides.
        if (OwnPlayer.Current is not { } own || _killCountTitle == null) return;
        _killCountTitle.SetText(War._isInAttack ? _ownTitle : _ownTitle + 1);
        var side = War.PlayersOf(War._isInAttack);
        // The lists are kept in ranking order, so index 2 is shown as place 3. A player who is not
        // filed yet gives -1 and sees dashes instead of zeros.
        var place = side.FindIndex(player => player._networkSceneId == own.NetworkSceneId);
        _rankingText.SetText(place < 0 ? Nothing : $"{place + 1}");
        _killCountText.SetText(place < 0 ? Nothing : $"{side[place]._killCount:N0}");
        _mineralPointText.SetText(place < 0 ? Nothing : $"{side[place]._mineral:N0}");
    }

    public void UpdateRankerInfo()
    {
        // The state knows only the opponent's emblem, so the own one comes from the guild tables,
        // or is 0 without them. The own side then decides which of the two goes to the attackers.
        var own = GuildManager.Tables?.info?.guild_mark ?? 0;
        GuildManager.SetGuildEmblem(_attackTeamEmblem, War._isInAttack ? own : War._opponentGuildEmblem);
        GuildManager.SetGuildEmblem(_defenseTeamEmblem, War._isInAttack ? War._opponentGuildEmblem : own);
        Show(isAttack: true, _attackTeamPoint, _total, _attackPlayerStateSlot);
        Show(isAttack: false, _defenseTeamPoint, _total + 1, _defensePlayerStateSlot);
    }

    private static void Show(bool isAttack, TextGraphic point, int total, UIGuildMineWarPlayerStateSlot[] slots)
    {
        point.SetText(total, War.GatheredBy(isAttack));
        point.Color = MineWarColors.Of(War.TeamOf(isAttack));
        var players = War.PlayersOf(isAttack);
        // Runs over the slots, not the players: with 5 slots and 3 players the last two are reset,
        // so nobody from an earlier showing remains. Players beyond the last slot are not shown.
        for (var i = 0; i < slots.Length; i++)
        {
            if (i < players.Count) slots[i].SetPlayerState(players[i], i + 1);
            else slots[i].ResetPlayerState();
        }
    }
}
