/*
 * Switches a guild's mine page between its peaceful and its war parts, and passes war events on to
 * the child widgets that show them. The page starts in peace; OpenMineWar turns the war part on
 * when GuildManager reports a join. During a war it opens a revive screen of its own, until the
 * end leaves room for the result alone. Apart from the war, a routine started with the game
 * reminds certain players that the mine is about to close.
 */
using System.Collections;
using TBL.GuildTable;

namespace Game;

/// <summary>The page over a guild's mine, in peace and in war.</summary>
public sealed partial class UIGuildMineHUD : ModeBattlePage
{
    private const int ClosesInMinutes = 5000510, ClosesNow = 5000520;

    /// <summary>A little longer than the time from one look at the clock to the next.</summary>
    private const int Window = 2;

    private static readonly int[] s_reminders = [300, 180, 60, 5];

    /// <summary>What one sees during a war, and else.</summary>
    [Authored] private SceneObject _pvpObject = null!;
    [Authored] private SceneObject _nonPvpObjec = null!;

    /// <summary>A screen of its own.</summary>
    protected override eHUDName RevivePart => eHUDName.None;

    protected override ReadOnlySpan<eHUDName> HiddenParts => [eHUDName.ThumbnailConversationBox, eHUDName.GuildMineWarResultImage];

    /// <summary>Only its results are to be seen then. In peace nothing is left of the last war.</summary>
    private static bool HasWarEnded => GuildManager.MineWarInfo is { _isInMineWar: true, _isEnd: true };

    private UIGuildMineWarWidget? Board => GetChildHUD<UIGuildMineWarWidget>(eHUDName.GuildMineWar);

    public override void OnGameStart()
    {
        // Puts the page into its peaceful state before the base class starts, whatever the
        // authored objects had switched on.
        CloseMineWar();
        base.OnGameStart();
        // The reminders are for players of the Red team, and only in a zone of the guild world
        // whose table row is a mine. A zone without a row starts no routine.
        if (OwnPlayer.Current?.characterTeam == eTeamType.Red && Global.GameManager.IngameSetting is { WorldType: eWorldType.Guild } ingame
            && GuildZone.Map_.GetValueOrDefault(ingame.IngameID) is { ZoneType: eGuildZoneType.Mine }) Global.StartRoutine(RemindOfClosing());
    }

    public void OpenMineWar() => ShowWar(true);

    public void CloseMineWar() => ShowWar(false);

    public void AddGuildMineWarMineralLog(string name, eTeamType team, int mineral) => Board?.AddMineralLog(name, team, mineral);

    public void AddGuildMineWarMineralLog(string name, eTeamType team, string mineName) => Board?.AddMineralLog(name, team, mineName);

    public void AddEliteKillLog(eTeamType eliteTeam, string eliteIcon) => Board?.AddEliteKillLog(eliteTeam, eliteIcon);

    public void RemoveEliteKillLog(eTeamType eliteTeam) => Board?.RemoveEliteKillLog(eliteTeam);

    public void OpenResultImage(eTeamType winTeam, bool isSurren)
    {
        // Other screens are dealt with first, and this happens even if the result widget cannot be
        // found.
        Global.UIManager.MoveTopUI();
        if (GetChildHUD<UIGuildMineWarResultImageHUD>(eHUDName.GuildMineWarResultImage) is not { } result) return;
        result.SetWinType(winTeam, isSurren);
        result.SetActive(true);
    }

    public override void SetActiveReviveWidget(bool bActive)
    {
        // Once the war has ended, a late request neither opens the revive screen nor touches the
        // screens on top of the results.
        if (HasWarEnded) return;
        Global.UIManager.MoveTopUI();
        // Closing is limited to the case where the revive screen is the current one, so that no
        // other screen is closed in its place.
        if (bActive) Global.UIManager.OpenUIScene<UIGuildMineWarReviveScene>();
        else if (Global.UIManager.GetCurScene() is UIGuildMineWarReviveScene) Global.UIManager.CloseScene(false, true);
    }

    public override void SetReviveWidgetInfo(Commander Owner, short needCash, int attackerNetworkSceneId)
    {
        if (!HasWarEnded) (Global.UIManager.GetCurScene() as UIGuildMineWarReviveScene)?.SetReviveWidgetInfo(Owner, attackerNetworkSceneId);
    }

    private void ShowWar(bool isOn)
    {
        // The two parts are switched together, so that one of them is on at a time.
        _pvpObject.SetActive(isOn);
        _nonPvpObjec.SetActive(!isOn);
    }

    /// <summary>Strangers are told in time that the mine closes, whatever screens come and go meanwhile.</summary>
    private IEnumerator RemindOfClosing()
    {
        // Holds the reminder shown last. The window is wider than the wait of one second, so the
        // same reminder can match on several looks, and this keeps it from opening again.
        var last = 0;
        // The routine is not stopped from here; it runs out by itself once the page is destroyed.
        while (this)
        {
            var left = (MineWarTimes.ScheduledEnd - NetworkDevice.Now).TotalSeconds;
            foreach (var reminder in s_reminders)
            {
                // The reminder for 300 fits from 300 down to 298 seconds left. Who arrives with
                // 250 left has missed it and is first told at 180.
                if (reminder == last || left < reminder - Window || left > reminder) continue;
                // Whole minutes go into the text, so 300, 180 and 60 read as 5, 3 and 1. The
                // reminder for 5 seconds would come out as 0 and has a text without a number.
                if (reminder >= 60) Global.UIManager.OpenMsgPopup(ClosesInMinutes, null, null, reminder / 60);
                else Global.UIManager.OpenMsgPopup(ClosesNow);
                last = reminder;
            }
            yield return Wait.Seconds(1);
        }
    }
}
