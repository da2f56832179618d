using static Game.QXEventTriggerType;

namespace Game;

/// <summary>The book of bosses: how often each was beaten, what that pays, and all that is known of them.</summary>
public sealed partial class UIDictionaryBossScene : UIScene
{
    private const int NotMet = 5001000;

    [Authored] private UIDictionaryBossList _bossList = null!;
    [Authored] private UIDictionaryBossInfo _bossInfo = null!;

    /// <summary>Whose page is open. The page itself forgets it whenever it is hidden.</summary>
    private DictionaryData? _shown;

    /// <summary>Turns to the page of a boss that was beaten before.</summary>
    public void ShowBossInfo(DictionaryData data)
    {
        if (!data.IsCleard)
        {
            Global.UIManager.OpenMsgPopup(NotMet);
            return;
        }
        _shown = data;
        _bossList.Show(false);
        _bossInfo.Show(true);
        _bossInfo.SetData(data, _RequestReceiveReward);
    }

    public void OnEvent_BackButton()
    {
        if (!_bossInfo.Owner.ActiveSelf) Global.UIManager.CloseScene(false, true);
        else if (_bossInfo.OnClose()) ShowBossList();
    }

    /// <summary>Takes the reward of the next step.</summary>
    public void _RequestReceiveReward(DictionaryData data_) => RequestReciveReward(data_).LeaveRunning();

    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        if (_shown is { } boss && _bossInfo.Owner.ActiveSelf) _bossInfo.GoOn(boss);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Header?.SetSceneBackEvent(OnEvent_BackButton);
        ShowBossList();
    }

    private static Task RequestReciveReward(DictionaryData data) => Requests.Ask(
        server => server.BossDictionaryReward(data.monsterId, data.IsHard, data.NextStep),
        static _ => Global.EventTriggerManager.TriggerEvent(BossDictionaryRewardUpdate));

    private void ShowBossList()
    {
        _bossInfo.Show(false);
        _bossList.Show(true);
        _bossList.SetData(this);
    }
}
