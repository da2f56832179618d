/*
 * Leads the page of an errand from the "ready" animation to the result. Init shows the full time
 * and starts Prepare, which reports the player as ready once the animation has ended. The servers'
 * start then arrives through the game manager as Set, which hides the animation and sets the time
 * widget going. RewardResult closes both and starts ShowEnd, which shows a banner for
 * BannerSeconds before the result page opens.
 */
using System.Collections;
using MultiGame;
using ZozivuVIR;

namespace Game;

/// <summary>The page over an errand. When its "ready" is over, it lets the servers begin.</summary>
public sealed partial class UIDailyDungeonHUD : ModeBattlePage
{
    private const float BannerSeconds = 2;

    private static readonly int s_ready = Maths.TextHash.Of("pvp_ready");

    [Authored] private TimeCountClassPointWidget timeCountClassPointWidget = null!;
    [Authored] private Animator prepareAnimator = null!;
    [Authored] private UIDailyDungeonResultPanel resultPanel = null!;

    private PrepareState state;

    public enum PrepareState
    {
        _NONE = 0,
        _INIT = 1,
        _END = 2,
    }

    /// <summary>Nobody stands up again.</summary>
    protected override eHUDName RevivePart => eHUDName.None;

    /// <summary>
    /// The parent is switched, not the animator itself, so what stands beside the animator goes
    /// with it.
    /// </summary>
    private SceneObject Preparation => prepareAnimator.Transform.Parent!.Owner;

    public override void Init()
    {
        base.Init();
        ActivePrepareAnimParent(true);
        prepareAnimator.Enabled = true;
        timeCountClassPointWidget.Owner.SetActive(true);
        // The servers have not told the start yet, so the time is looked up from the chosen ID.
        timeCountClassPointWidget.Init(DailyDungeonManager.GetPrepareTime());
        resultPanel.Close();
        // Has to be set before the routine starts, which goes on after the animation only in this
        // state.
        state = PrepareState._INIT;
        StartRoutine(Prepare());
    }

    /// <summary>The errand has begun.</summary>
    public void Set()
    {
        timeCountClassPointWidget.Set();
        ActivePrepareAnimParent(false);
    }

    public void Close()
    {
        timeCountClassPointWidget.Close();
        timeCountClassPointWidget.Owner.SetActive(false);
    }

    public void RecvPlayerReady() => DailyDungeonManager.GetPlayerReady().LeaveRunning();

    public void RewardResult(PVEDailyDungeonGameEnd resultData)
    {
        Close();
        ActivePrepareAnimParent(false);
        QuickBuffPotionManager.ActiveHUDBuffItemWidget(false);
        // The page's own routines end with the windows that close first.
        Global.StartRoutine(ShowEnd(resultData));
    }

    public void ShowReward(PVEDailyDungeonGameEnd resultData)
    {
        ShowIngameUIs(false);
        Global.UIManager.OpenUIScene<UIDailyDungeonResultPage>()?.Show(resultData);
    }

    public void OnWarningNotifyMessage(int popupMessageIdx) => Global.UIManager.OpenMsgPopup(popupMessageIdx);

    public void ActivePrepareAnimParent(bool active) => Preparation.SetActive(active);

    protected override void OnCreated()
    {
        base.OnCreated();
        ActivePrepareAnimParent(false);
    }

    private IEnumerator Prepare()
    {
        yield return prepareAnimator.PlayOut(s_ready);
        // If Init ran twice, the routine that wakes first moves the state to _END and the other
        // stops here, so ready is sent once.
        if (state != PrepareState._INIT) yield break;
        state = PrepareState._END;
        RecvPlayerReady();
    }

    private IEnumerator ShowEnd(PVEDailyDungeonGameEnd resultData)
    {
        // A lost run counts as a death if the own player is dead at this moment, and as time over
        // otherwise. The arm with the condition has to stand before the plain one.
        resultPanel.SetResult(resultData.result switch
        {
            eGameResult.GameResult_Win => UIDailyDungeonResultPanel.ResultType._CLEAR,
            eGameResult.GameResult_Lose when OwnPlayer.Current is { Battle.IsDeathState: true } => UIDailyDungeonResultPanel.ResultType._DEATH,
            eGameResult.GameResult_Lose => UIDailyDungeonResultPanel.ResultType._TIME_OVER,
            _ => UIDailyDungeonResultPanel.ResultType._NONE,
        });
        // Windows and popups are closed before the wait, so that they do not cover the banner.
        Global.UIManager.CloseAllUI(false);
        Global.UIManager.CloseAllMsgPopups(true);
        yield return Wait.Seconds(BannerSeconds);
        // The routine runs on Global and can outlive the page, so the page is tested again after
        // the wait.
        if (this) ShowReward(resultData);
    }
}
