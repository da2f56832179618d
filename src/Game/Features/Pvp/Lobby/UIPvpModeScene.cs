/*
 * Offers the two player battles as cards and turns a tap on either into a tab change. A card's
 * callback calls SetTab, which has GetPossibleGameMode check the entry and open the battle's own
 * scene before the tab changes. RefreshPage fills both cards when the scene is set up, when it
 * returns from being hidden and on a new day.
 */
namespace Game;

/// <summary>Both ways to fight other players.</summary>
public sealed partial class UIPvpModeScene : UIScene
{
    private const int NoMode = 3000001;

    [Authored] private UIPvpModeCrimsonContainer _crimsonContainer = null!;
    [Authored] private UIPvpModeHonorContainer _honorContainer = null!;
    [Authored] private UIHonorBattleScheduleToolTip _honorBattleScheduleTooltip = null!;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _crimsonContainer.OnEnter(() => SetTab(0));
        _honorContainer.OnEnter(() => SetTab(1));
        _honorContainer.OnAskForHours(() => _honorBattleScheduleTooltip.Open());
        RefreshPage().LeaveRunning();
        _honorBattleScheduleTooltip.Close();
    }

    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        RefreshPage().LeaveRunning();
    }

    /// <summary>Enters a mode: the duel or the battle of crews. Whoever may not stays here.</summary>
    public override void SetTab(int index)
    {
        // A negative index skips the check and goes straight to the base; for others the tab
        // changes only once the scene has opened.
        if (index < 0 || GetPossibleGameMode(index)) base.SetTab(index);
    }

    /// <summary>
    /// Asking has effects: it opens the battle's scene, or a popup for an index other than 0 and 1.
    /// </summary>
    public bool GetPossibleGameMode(int idx)
    {
        if (idx == 0) return _crimsonContainer.CheckInto() && Global.UIManager.OpenUIScene<UIPVPCrimsonBattleScene>() is not null;
        if (idx == 1) return _honorContainer.CheckInto() && Global.UIManager.OpenUIScene<UIPvpHonorScene>() is not null;
        Global.UIManager.OpenMsgPopup(NoMode);
        return false;
    }

    public void BackButton()
    {
        if (_honorBattleScheduleTooltip.IsOpen) _honorBattleScheduleTooltip.Close();
        else Global.UIManager.CloseScene(false, true);
    }

    protected override void OnNewDay() => RefreshPage().LeaveRunning();

    /// <summary>The cards show themselves with what is known, and with what the channel tells of rank and season.</summary>
    private async Task RefreshPage()
    {
        _crimsonContainer.Init(null);
        _honorContainer.Init(null);
        await Requests.Ask(static server => server.GetPVPThumbnail(), reply =>
        {
            // The reply may come after this scene is gone. A battle missing from it leaves its
            // card as Init(null) made it.
            if (!this) return;
            if (reply.out_pvp_thumbnail.Find(static one => one.pvp_type == ePVPType.CrimsonBattle) is { } duel) _crimsonContainer.Init(duel);
            if (reply.out_pvp_thumbnail.Find(static one => one.pvp_type == ePVPType.Honor) is { } honor) _honorContainer.Init(honor);
        }, quiet: true);
    }
}
