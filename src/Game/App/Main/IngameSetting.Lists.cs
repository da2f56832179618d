using DB.account;
using OutGame;
using ZozivuVIR;

namespace Game;

public sealed partial class IngameSetting
{
    private static readonly TimeSpan s_gameModeActivateUpdateInterval = TimeSpan.FromSeconds(60);

    private bool _gameModeActivateUpdating;
    private DateTime _gameModeActivateUpdateTime;

    /// <summary>What strengthens all players of the servers at the moment.</summary>
    public List<t_global_buff_system> GlobalBuffList { get; private set; } = [];

    public List<t_event_cost_discount> EventCostDiscountList { get; private set; } = [];

    /// <summary>When the timed game modes are open.</summary>
    public List<t_game_mode> GameModeActivate { get; private set; } = [];

    /// <summary>Fetches the buffs anew; until they are there, and when that fails, there are none.</summary>
    public void UpdateGlobalBuffList()
    {
        GlobalBuffList = [];
        _ = AskLobby("Cannot Update Global Buff List..!!", static lobby => lobby.GetGlobalBuffInfo(), reply =>
        {
            GlobalBuffList = reply.t_Global_Buff_Systems;
            if (Level.Instance.Live()?.CommanderMgr.Live()?.m_spPlayer.Live() is { } player)
                Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateBuffIcon, player);
        });
    }

    /// <summary>Fetches the discounts anew; until they are there, and when that fails, there are none.</summary>
    public void UpdateEventCostDiscountList()
    {
        EventCostDiscountList = [];
        _ = AskLobby("Cannot Update Event Cost Discount List..!!", static lobby => lobby.GetEventDiscountInfo(), reply =>
        {
            EventCostDiscountList = reply.event_cost_discount_list;
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateEventCostDiscountInfo);
        });
    }

    /// <summary>
    /// Hands over when the timed modes are open, asking the lobby at most once a minute: screens may call this every frame.
    /// </summary>
    public async void UpdateGameModeActivate(Action<List<t_game_mode>>? onResult)
    {
        var now = NetworkDevice.Now;
        if (Global.NetworkDevice.GetOutGameServerPrx().Value is null || _gameModeActivateUpdating
            || now - _gameModeActivateUpdateTime <= s_gameModeActivateUpdateInterval)
        {
            onResult?.Invoke(GameModeActivate);
            return;
        }
        _gameModeActivateUpdateTime = now;
        _gameModeActivateUpdating = true;
        await AskLobby("Cannot Update GameMode Activate Status..!!", static lobby => lobby.GetGameModes(), reply =>
        {
            GameModeActivate = reply.outGameModes;
            onResult?.Invoke(GameModeActivate);
        });
        _gameModeActivateUpdating = false;
    }

    /// <summary>The player does not hear of a refusal or failure: these lists only add to what is shown.</summary>
    private static async Task AskLobby<T>(string failure, Func<GameServerPrx, ValueTask<T>> request, Action<T> take)
        where T : Reply<T, eSERVER_ERROR>, new()
    {
        if (Global.NetworkDevice.GetOutGameServerPrx().Value is not { } lobby) return;
        try
        {
            var reply = await request(lobby);
            if (reply.ret__ == eSERVER_ERROR.SUCCESS) take(reply);
        }
        catch (Exception error)
        {
            Log.Exception(error, failure);
        }
    }
}
