using MultiGame;
using OutGame;

namespace Game;

// What a battle tells the page: pages of worlds with fighting show it on their parts.
public partial class UIBaseBattlePage
{
    /// <summary>While changes of power are held back, only their sum counts.</summary>
    private bool battlePowerChangePopupPending;
    private int battlePowerChangePopupDelta;

    /// <summary>The own character has fallen, or stands again. Whoever falls sees no window any more.</summary>
    public virtual void SetActiveReviveWidget(bool bActive)
    {
        if (bActive) Global.UIManager.CloseAllUI(false);
    }

    /// <summary>What it costs to stand up again.</summary>
    public virtual void SetReviveWidgetInfo(Commander Owner, short needCash, int attackerNetworkSceneId) { }

    /// <summary>The servers ended a game of several players.</summary>
    public virtual void MultiGameEnd(List<RewardInfo> rewardInfo, List<GameResultStat> stat_list, DateTime resetGameTime) { }

    /// <summary>
    /// Holds changes of the battle power back, and shows them as one when it lets go: for screens that have something to show before.
    /// </summary>
    public void SetChangeBattlePowerPopupPending(bool pending)
    {
        if (battlePowerChangePopupPending == pending) return;
        battlePowerChangePopupPending = pending;
        if (pending) battlePowerChangePopupDelta = 0;
        else ShowBattlePowerChange(battlePowerChangePopupDelta);
    }

    protected virtual void OnChangeBattlePowerCallback(object[] args)
    {
        if (battlePowerChangePopupPending) battlePowerChangePopupDelta += (int)args[0];
        else ShowBattlePowerChange((int)args[0]);
    }

    /// <summary>Lets the own character go on by itself as the player left it in the last world.</summary>
    protected static void ResumeAutomaticPlay()
    {
        var setting = Global.GameManager.IngameSetting;
        if (Enum.IsDefined(setting.AutoBattleMode)) OwnPlayer.Current?.AiController.Live()?.SetBehavior(setting.IsAutoBattleMode());
    }

    private static void ShowBattlePowerChange(int delta)
    {
        Global.UIManager.GetUI<UIStatUpWidget>()?.OnClose(true);
        Global.UIManager.OpenUI<UIStatUpWidget>(false)?.SetUp(delta);
    }
}
