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
        AskQuietly(static lobby => lobby.GetGlobalBuffInfo(), reply =>
        {
            GlobalBuffList = reply.t_Global_Buff_Systems;
            if (OwnPlayer.Current is { } player)
                Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateBuffIcon, player);
        }).LeaveRunning();
    }

    /// <summary>Fetches the discounts anew; until they are there, and when that fails, there are none.</summary>
    public void UpdateEventCostDiscountList()
    {
        EventCostDiscountList = [];
        AskQuietly(static lobby => lobby.GetEventDiscountInfo(), reply =>
        {
            EventCostDiscountList = reply.event_cost_discount_list;
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateEventCostDiscountInfo);
        }).LeaveRunning();
    }

    /// <summary>
    /// Hands over when the timed modes are open, asking the lobby at most once a minute: screens may call this every frame.
    /// </summary>
    public void UpdateGameModeActivate(Action<List<t_game_mode>>? onResult)
    {
        var now = NetworkDevice.Now;
        if (Global.NetworkDevice.GetOutGameServerPrx().Value is null || _gameModeActivateUpdating
            || now - _gameModeActivateUpdateTime <= s_gameModeActivateUpdateInterval)
        {
            onResult?.Invoke(GameModeActivate);
            return;
        }
        _gameModeActivateUpdateTime = now;
        FetchGameModes(onResult).LeaveRunning();
    }

    private async Task FetchGameModes(Action<List<t_game_mode>>? onResult)
    {
        _gameModeActivateUpdating = true;
        await AskQuietly(static lobby => lobby.GetGameModes(), reply =>
        {
            GameModeActivate = reply.outGameModes;
            onResult?.Invoke(GameModeActivate);
        });
        _gameModeActivateUpdating = false;
    }

    /// <summary>The player does not hear of a refusal: these lists only add to what is shown.</summary>
    private static Task AskQuietly<TReply>(Func<GameServerPrx, ValueTask<TReply>> request, Action<TReply> take)
        where TReply : Reply<TReply, eSERVER_ERROR>, new() =>
        Requests.AskLobby(request, take, quiet: true, refused: static _ => true);
}
