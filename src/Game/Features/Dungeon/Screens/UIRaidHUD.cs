/*
 * Adds a sliding party panel and a raid ending to the dungeon HUD. Joins and leaves keep
 * _partyGaugeCount up to date, and ShownPlace derives the panel's position from it. _ShowPartyHud
 * starts the slide and OnMoved finishes it; at any time the panel's active state tells whether it
 * counts as shown. MultiGameEnd notes the results and then starts the routine that may play a
 * victory scene before the result.
 */
using System.Collections;
using System.Numerics;
using Engine.Tweens;
using Engine.UI;
using MultiGame;
using OutGame;

namespace Game;

/// <summary>The page over a raid. Its many companions stand in a panel that can be pushed aside.</summary>
public partial class UIRaidHUD : UIDungeonHUD
{
    [Authored] private Button? partyHudShowBtn;
    [Authored] private Button? partyHudHideBtn;
    [Authored] private SceneObject? partyHud;
    [Authored] private TweenPosition? partyHudTweenPosition;
    [Authored] private Vector3 partyHudHidePosition;
    [Authored] private Vector3 partyHudShowPosition;
    [Authored] private Vector3 partyHudShowPositionUnder4;

    /// <summary>More gauges than this need the other place.</summary>
    [Authored] private int _hudPositionChangeCount = 4;

    private Rect? rtPartyHud;
    private int _partyGaugeCount;

    private bool IsPartyShown => partyHud is { ActiveSelf: true };

    /// <summary>
    /// With the default limit of 4, five gauges use partyHudShowPosition and four still use the
    /// other.
    /// </summary>
    private Vector3 ShownPlace => _partyGaugeCount > _hudPositionChangeCount ? partyHudShowPosition : partyHudShowPositionUnder4;

    public override void Init()
    {
        base.Init();
        partyHudShowBtn.Live()?.OnClick.Set(() => _ShowPartyHud(true));
        partyHudHideBtn.Live()?.OnClick.Set(() => _ShowPartyHud(false));
        partyHudShowBtn.Show(false);
        partyHud.Show(false);
        // Must be set before _ShowPartyHud, which does nothing without it.
        rtPartyHud = partyHud.Live()?.Transform as Rect;
        _partyGaugeCount = Party?.GetPartyGaugeCount() ?? _partyGaugeCount;
        if (_partyGaugeCount > 0) _ShowPartyHud(true);
    }

    public override void MultiGameEnd(List<RewardInfo> rewardInfo, List<GameResultStat> stat_list, DateTime resetGameTime)
    {
        Note(rewardInfo, stat_list, resetGameTime);
        // Runs on Global and not on this HUD, so it can outlive it; that is why the routine keeps
        // checking this.
        Global.StartRoutine(ShowRaidEnd());
    }

    public override void OnBackButton() => GetChildHUD<UIShortcutWidget>(eHUDName.Shortcut)?.SetReturnTownPopup();

    protected override void OnJoinCallback(object[] args)
    {
        base.OnJoinCallback(args);
        var wasAlone = _partyGaugeCount == 0;
        Recount();
        // Only the first companion opens the panel by itself. One that the player has pushed aside
        // stays there when more join.
        if (wasAlone && _partyGaugeCount > 0) _ShowPartyHud(true);
    }

    protected override void OnLeaveCallback(object[] args)
    {
        base.OnLeaveCallback(args);
        Recount();
        // With nobody left, the panel and its button vanish at once, without a slide.
        if (_partyGaugeCount > 0) return;
        partyHudShowBtn.Show(false);
        partyHud.Show(false);
    }

    /// <summary>The panel moves when it becomes too long for its place, or short enough again.</summary>
    private void Recount()
    {
        // ShownPlace depends on the count, so the old place is read before counting. Going from 4
        // to 5 moves the panel, from 5 to 6 does not.
        var before = ShownPlace;
        _partyGaugeCount = Party?.GetPartyGaugeCount() ?? 0;
        // A hidden panel needs no move, since the next slide reads ShownPlace anew.
        if (IsPartyShown && before != ShownPlace) rtPartyHud.Live()?.AnchoredPosition3D = ShownPlace;
    }

    private void _ShowPartyHud(bool show)
    {
        // While sliding out the panel is still active, so a call to show it is ignored until
        // OnMoved has hidden it.
        if (!partyHud || rtPartyHud.Live() is not { } place || !partyHudTweenPosition || IsPartyShown == show) return;
        partyHudTweenPosition.Finished.Set(() => OnMoved(show));
        if (show)
        {
            partyHudShowBtn.Show(false);
            // Put at its starting point before it becomes active, so that it is not seen at an old
            // place first.
            place.AnchoredPosition3D = partyHudHidePosition;
            partyHud.SetActive(true);
        }
        (partyHudTweenPosition.From, partyHudTweenPosition.To) = show ? (partyHudHidePosition, ShownPlace) : (ShownPlace, partyHudHidePosition);
        partyHudTweenPosition.Rewind();
        partyHudTweenPosition.Play();
    }

    private void OnMoved(bool isShown)
    {
        // After sliding in nothing is left to do. After sliding out the panel may go, and only
        // then does the button to fetch it return.
        if (isShown) return;
        partyHud.Show(false);
        partyHudShowBtn.Show(true);
    }

    /// <summary>A victory has a scene of its own, where the boss stood.</summary>
    private IEnumerator ShowRaidEnd()
    {
        ShowLinkHUD(RevivePart, false);
        ShowIngameUIs(false);
        if (Ingame.GameResult == eGameResult.GameResult_Win && DungeonLevels.Find(Ingame.IngameID, Ingame.IngameLevelType) is { CutSceneName.Length: > 0 } level
            && CutSceneTimeline.GetCutSceneTimeline(level.CutSceneName) is { } scene)
        {
            Global.DataManager.LevelDesignData.GetDungeonBossSpawnInfo(
                Ingame.WorldType, Ingame.IngameID, Ingame.IngameLevelType, out var boss, out var position, out var rotation);
            scene.Transform.SetPositionAndRotation(position, rotation);
            var isOver = false;
            // The callback ends the wait below, which also ends when this HUD is destroyed, so the
            // routine can't hang on a scene that never reports back.
            scene.StartCutScene(boss, () => isOver = true);
            while (!isOver && this) yield return null;
        }
        if (!this) yield break;
        ShowIngameUIs(false);
        // Back to normal speed before the result, whatever the fight or the scene left behind.
        Clock.TimeScale = 1;
        if (Ingame.WorldType == eWorldType.Raid) ShowResult(eWorldType.Raid);
    }
}
