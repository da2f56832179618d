using DB.account;
using Shared;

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
    public async void UpdateGlobalBuffList()
    {
        GlobalBuffList = [];
        if (Global.NetworkDevice.GetOutGameServerPrx().Value is not { } lobby) return;
        try
        {
            var reply = await lobby.GetGlobalBuffInfo();
            if (reply.ret__ != eSERVER_ERROR.SUCCESS) return;
            GlobalBuffList = reply.t_Global_Buff_Systems;
            if (Level.Instance.Live()?.CommanderMgr.Live()?.m_spPlayer.Live() is { } player)
                Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateBuffIcon, player);
        }
        catch (Exception error)
        {
            Log.Exception(error, "Cannot Update Global Buff List..!!");
        }
    }

    /// <summary>Fetches the discounts anew; until they are there, and when that fails, there are none.</summary>
    public async void UpdateEventCostDiscountList()
    {
        EventCostDiscountList = [];
        if (Global.NetworkDevice.GetOutGameServerPrx().Value is not { } lobby) return;
        try
        {
            var reply = await lobby.GetEventDiscountInfo();
            if (reply.ret__ != eSERVER_ERROR.SUCCESS) return;
            EventCostDiscountList = reply.event_cost_discount_list;
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateEventCostDiscountInfo);
        }
        catch (Exception error)
        {
            Log.Exception(error, "Cannot Update Event Cost Discount List..!!");
        }
    }

    /// <summary>
    /// Hands over when the timed modes are open, asking the lobby at most once a minute: screens may call this every frame.
    /// </summary>
    public async void UpdateGameModeActivate(Action<List<t_game_mode>>? onResult)
    {
        var lobby = Global.NetworkDevice.GetOutGameServerPrx().Value;
        var now = NetworkDevice.Now;
        if (lobby is null || _gameModeActivateUpdating || now - _gameModeActivateUpdateTime <= s_gameModeActivateUpdateInterval)
        {
            onResult?.Invoke(GameModeActivate);
            return;
        }
        _gameModeActivateUpdateTime = now;
        _gameModeActivateUpdating = true;
        try
        {
            var reply = await lobby.GetGameModes();
            if (reply.ret__ != eSERVER_ERROR.SUCCESS) return;
            GameModeActivate = reply.outGameModes;
            onResult?.Invoke(GameModeActivate);
        }
        catch (Exception error)
        {
            Log.Exception(error, "Cannot Update GameMode Activate Status..!!");
        }
        finally
        {
            _gameModeActivateUpdating = false;
        }
    }
}
