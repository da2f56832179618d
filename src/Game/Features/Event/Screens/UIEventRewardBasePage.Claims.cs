using DB;
using MultiGame;
using OutGame;
using ZozivuVIR;

namespace Game;

// How a reward is taken.
public abstract partial class UIEventRewardBasePage
{
    /// <summary>Takes the next reward, whichever row was pressed, and shows it.</summary>
    protected async Task _RequestReceiveReward<TReply>(int rewardID_, Func<ServerPrx, EventId, ValueTask<TReply>> request_, Func<TReply, RewardInfo> given_, string eventName_)
        where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        if (_eventManageInfo is not { } info || !RecordHost.Player.CanReceiveReward(rewardID_)) return;
        await Requests.Ask(server => request_(server, info.event_id), reply =>
        {
            Note(eventName_, info);
            _OnReceived();
            Manager.RefreshHasReward();
            if (this)
            {
                Refresh(false);
                _eventRewardScene.SetTabNoti();
            }
            Global.UIManager.OpenUI<UICommonRewardPopup>(false)?.InitRewardList(given_(reply));
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.EventInfoChanged);
        });
    }

    /// <summary>The records tell of the reward already.</summary>
    protected virtual void _OnReceived() { }
}
