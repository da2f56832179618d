/*
 * Checks how changes to the player's records are merged into the data manager and which events
 * tell of them. The constructor listens to all event kinds and writes them into _heard, so tests
 * can compare both the events and their order. Merge fills a fresh set of tables and assigns it to
 * GameDataTable, whose setter works the change in instead of replacing the object. Tests that need
 * an earlier state merge it first.
 */
using DB.game;
using DB.game.mail;
using Protocol.Tests.Tables;
using ZozivuVIR;

namespace Game.Tests.Data;

public class RecordTests : GameHost
{
    /// <summary>
    /// One entry per event: its kind and then its whole-number arguments, as in "BattlePowerChanged
    /// -100". Arguments of other types are left out.
    /// </summary>
    private readonly List<string> _heard = [];

    public RecordTests()
    {
        foreach (var kind in Enum.GetValues<QXEventTriggerType>())
            Global.EventTriggerManager.AddListener(arguments => _heard.Add(string.Join(' ', [kind, .. arguments.OfType<int>()])), kind);
    }

    private static DataManager Data => Global.DataManager;

    [Fact]
    public void An_empty_change_tells_only_of_goods()
    {
        Data.GameDataTable = PCTables.Create();
        Assert.Equal(["UpdateGoods"], _heard);
    }

    [Fact]
    public void Each_change_is_told_in_order_against_what_was_before()
    {
        Merge(start =>
        {
            start.battlePower = new t_battle_power { eflag = eDirtyFlag.UPDATE, value = 1000 };
            start.vipInfo = new t_vip_info { eflag = eDirtyFlag.UPDATE, level = 1, point = 10 };
        });
        // The first merge only sets the state to compare with, so its events are dropped.
        _heard.Clear();
        Merge(change =>
        {
            change.cost.Add(new t_cost { eflag = eDirtyFlag.INSERT, type = eCostType.Gold, value = 5 });
            change.inventory.Add(new t_equip_item { eflag = eDirtyFlag.INSERT, item_uid = 1 });
            change.event_charging_cash.Add(new t_event_cumulative_charging { eflag = eDirtyFlag.INSERT });
            change.event_level_up.Add(new t_event_level_up_package { eflag = eDirtyFlag.INSERT });
            change.battlePower = new t_battle_power { eflag = eDirtyFlag.UPDATE, value = 900 };
            change.vipInfo = new t_vip_info { eflag = eDirtyFlag.UPDATE, level = 2, point = 20 };
        });
        // The order is part of the check. Two changed event tables tell EventDataRefreshed twice,
        // and the battle power is told as a difference, 900 - 1000 = -100.
        Assert.Equal(
            ["InventoryNotificationUpdate", "UpdateGoods", "UpdateCosts", "UpdateInventory", "VIPLevelChanged", "EventDataRefreshed", "EventDataRefreshed", "BattlePowerChanged -100"],
            _heard);
        Assert.Equal(5, Data.GameDataTable.GetCostType(eCostType.Gold));
    }

    [Fact]
    public void A_quest_that_counted_on_is_told_whole_beside_how_it_was()
    {
        Merge(start => start.quest.Add(new t_quest { eflag = eDirtyFlag.INSERT, id = 4, quantity = 5 }));
        // The first list holds the quests after the change and the second the same quests before
        // it.
        List<t_quest>[] told = [];
        Global.EventTriggerManager.AddListener(arguments => told = [.. arguments.Cast<List<t_quest>>()], QXEventTriggerType.QuestInfoChange);

        Merge(change => change.quest.Add(new t_quest { eflag = eDirtyFlag.UPDATE_INCREASE, id = 4, quantity = 3 }));
        // The change said only 3 more. Listeners get the total, 5 + 3 = 8, marked as a plain
        // update.
        Assert.Equal((eDirtyFlag.UPDATE, 8), (told[0][0].eflag, told[0][0].quantity));
        Assert.Equal(5, told[1][0].quantity);
        Assert.Equal(8, Data.GameDataTable.quest[0].quantity);

        // An empty change raises no quest event, so told still holds the lists from before. The
        // second is emptied by the merge itself, so a listener that needs the earlier quests later
        // has to copy them.
        Merge(_ => { });
        Assert.Empty(told[1]);
    }

    [Fact]
    public void The_first_potion_switches_drinking_on_and_later_ones_change_nothing()
    {
        Rows.Set<TBL.PotionTable.QuickPotion>("ID=1 ItemID=9", "ID=2 ItemID=7", "ID=3 ItemID=8");
        // The preference keys end in the character's uid, so the character has to be there before
        // the potions.
        Merge(start => start.character = new t_character { eflag = eDirtyFlag.UPDATE, character_uid = 33 });
        // Item 5 is in no QuickPotion row, so nothing may be stored yet.
        Give(1, 5);
        Assert.False(Preferences.Has("GamePlay_AutoPotionCondition_33"));
        Give(2, 7);
        Assert.Equal((1, 1), (Preferences.GetInt("GamePlay_AutoPotionCondition_33"), Preferences.GetInt("GamePlay_AutoPortion_33")));
        Assert.Contains("ChangeEnvironmentOption", _heard);
        // A choice that differs from the automatic 1 shows that the next potion does not reset it.
        PotionSetting.Condition = 2;
        Give(3, 8);
        Assert.Equal((2, 1), (PotionSetting.Condition, PotionSetting.Potion));

        void Give(ulong uid, int item) =>
            Merge(change => change.consume_inventory.Add(new t_consume_item { eflag = eDirtyFlag.INSERT, item_uid = uid, item_id = item, count = 1 }));
    }

    [Fact]
    public void The_next_character_keeps_nothing_of_the_last()
    {
        // Other code may hold this object, so the data manager fills and empties it in place and
        // never swaps it for another.
        var held = Data.GameDataTable;
        var first = PCTables.Create();
        first.inventory.Add(new t_equip_item { eflag = eDirtyFlag.TRANSPORT, item_uid = 1 });
        Data.SetGameDataTables(first);
        Assert.Single(held.inventory);

        // The reset between the two characters is what clears the records. The new tables alone
        // are empty and name nothing to remove.
        Data.InitGameDataTables(0);
        Data.SetGameDataTables(PCTables.Create());
        Assert.Empty(held.inventory);
        Assert.Same(held, Data.GameDataTable);
        Assert.Same(held, DB.RecordHost.Player);
    }

    [Fact]
    public void Mail_is_taken_over_and_merged()
    {
        // Null is accepted by both calls, changes nothing and raises no event.
        Data.SetMailTables(null);
        Data.UpdateMailTables(null, true);
        Assert.Empty(_heard);

        // Mail 1 is taken over, mail 2 added and mail 1 deleted, which leaves mail 2. Each of the
        // three steps is told once.
        Data.SetMailTables(Mail(1, eDirtyFlag.TRANSPORT));
        Data.UpdateMailTables(Mail(2, eDirtyFlag.INSERT), showRewardFailMsg: true);
        Data.UpdateMailTables(Mail(1, eDirtyFlag.DELETE), showRewardFailMsg: false);
        Assert.Equal([2UL], Data.MailTable.mail_list.Select(mail => (ulong)mail.mail_uid));
        Assert.Equal(["MailUpdate", "MailUpdate", "MailUpdate"], _heard);

        static MailTables Mail(ulong uid, eDirtyFlag flag)
        {
            var tables = MailTables.Create();
            tables.mail_list.Add(new t_mail { eflag = flag, mail_uid = uid });
            return tables;
        }
    }

    private static void Merge(Action<PCTables> fill)
    {
        var change = PCTables.Create();
        fill(change);
        // The setter merges, so rows that the change does not mention stay as they were.
        Data.GameDataTable = change;
    }
}
