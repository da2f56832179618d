/*
 * Checks for room and then collects what a returned guardian has found. CanReceiveReward compares
 * the highest possible yield with the player's purse and bag before the server is asked.
 * ReceiveReward keeps isBackLocked set on the page during the request and while the result is
 * open, so each way out of it has to reach Unlock.
 */
using DB;
using DB.game;
using TBL.CostTable;
using TBL.Drop;
using TBL.GuardianExploration;

namespace Game;

// What guardians bring back.
public sealed partial class UIGuardianExplorationWidget
{
    private const int PurseFull = 4300020, BagFull = 2000280;

    /// <summary>Whether there is room for the most that it may be; if not, the player is told.</summary>
    private static bool CanReceiveReward(ExplorationInfo exploration, t_guardian guardian)
    {
        var (sums, items) = (new Dictionary<eCostType, int>(), 0);
        // The second ID is 0 if no special find was earned; an ID without a row adds nothing.
        // Maxima of one cost type are summed, so 500 and 200 are tested as 700.
        foreach (var id in (int[])[exploration.DropFor(guardian.grade), exploration.EarnsSpecial(guardian) ? exploration.SpecialDropID : 0])
        {
            if (!Drop.Map_.TryGetValue(id, out var drop)) continue;
            foreach (var (type, most) in drop.CostType.Zip(drop.CostMax))
                if (Cost.Map_.ContainsKey(type)) sums[type] = sums.GetValueOrDefault(type) + most;
            items += drop.NormalDropID.Count(static list => list > 0) + drop.ClassDropID.Count(static list => list > 0);
        }
        var player = RecordHost.Player;
        var obstacle = sums.Any(sum => !player.CanRecieveGoods(sum.Key, sum.Value)) ? PurseFull : items > 0 && player.CheckInventoryIsFull(items) ? BagFull : 0;
        if (obstacle != 0) Global.UIManager.OpenMsgPopup(obstacle);
        return obstacle == 0;
    }

    private async Task ReceiveReward(t_guardian guardian)
    {
        guardianScene!.isBackLocked = true;
        var isWelcomed = await Requests.Ask(server => server.GuardianExplorationCompleted(guardian.guardian_uid), reply =>
        {
            // Has to precede the event, whose listener here redraws the chapters from the
            // manager's lists.
            Explorers.RemoveExplorationEndGuardian();
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.GuardianExplorationRewardUpdate);
            if (Global.UIManager.OpenUI<UIGuardianExplorationResultWidget>(false) is { } result) result.Init(guardian, reply.outRewardInfo, reply.outSpecialRewardInfo, Unlock);
            else Unlock();
        });
        if (!isWelcomed) Unlock();
        else if (this) List.SetDirty(false);
    }

    private void Unlock()
    {
        // The widget or its page may be gone by the time the request or the result window ends.
        if (this && guardianScene.Live() is { } page) page.isBackLocked = false;
    }
}
