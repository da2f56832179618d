/*
 * Checks when a red dot appears for items, guardians, missions, skills and bosses, and what takes
 * it away. The constructor gives the player some belongings and then initializes the manager,
 * which takes them as seen. After that, Merge brings changes as the server sends them, with a flag
 * on each record, and the tests ask the manager. The dots for skills and bosses are worked out
 * from the player's record at each question, so those tests simply change the record between two
 * questions.
 */
using DB;
using DB.game;
using Protocol.Tests.Tables;
using TBL.ItemTable;
using ZozivuVIR;
using static ZozivuVIR.eDirtyFlag;
using static Game.GameNotificationType;
using Tab = Game.GameNotificationManager.GameNotificationInvenTabType;

namespace Game.Tests.Features.Guide;

/// <summary>Red dots: what the servers bring is new until the player has looked at it.</summary>
public sealed class NewThingsTests : GameHost
{
    /// <summary>
    /// One item for each kind of bag: weapons, gems and potions.
    /// </summary>
    private const int Sword = 1, Ruby = 2, Broth = 3;

    /// <summary>
    /// Counts how often the inventory's dots were reported as changed.
    /// </summary>
    private int _told;

    public NewThingsTests()
    {
        Rows.Set<Item>($"ID={Sword} InventoryType=Weapon", $"ID={Ruby} InventoryType=Gem", $"ID={Broth} InventoryType=Potion");
        // These have to be in place before Initialize, or they would not count as already seen.
        Player.inventory = [Piece(10)];
        Player.equipment = [Piece(11)];
        Player.consume_inventory = [Stack(20, Ruby, 3), Stack(21, Broth, 5)];
        GameNotificationManager.Initialize();
        Global.EventTriggerManager.AddListener(_ => _told++, QXEventTriggerType.InventoryNotificationUpdate);
    }

    private static PCTables Player => RecordHost.Player;

    /// <summary>
    /// Those of the test's five items that count as new, in ascending order.
    /// </summary>
    private static int[] New => [.. new[] { 10, 11, 12, 20, 21 }.Where(item => GameNotificationManager.ShowNewItemNotification((ItemUid)(ulong)item))];

    [Fact]
    public void Finds_and_stacks_that_grow_are_new_and_what_was_taken_off_is_not()
    {
        Merge(changes =>
        {
            // Item 12 is only inserted and so is a find. Item 11 is inserted here and deleted from
            // the equipment in the same change, so it was merely taken off.
            changes.inventory = [Piece(12, INSERT), Piece(11, INSERT)];
            changes.equipment = [Piece(11, DELETE)];
            // The rubies grow from 3 to 4 and are new; the broth shrinks from 5 to 4 and is not.
            changes.consume_inventory = [Stack(20, Ruby, 4, UPDATE), Stack(21, Broth, 4, UPDATE)];
        });
        Assert.Equal([12, 20], New);
        Assert.Equal([true, false, true, false], Enum.GetValues<Tab>()[..4].Select(tab => GameNotificationManager.ShowNotification(InventoryNoti, (int)tab, -1)));
        // One report for the whole change, however many items it brought.
        Assert.Equal(1, _told);

        GameNotificationManager.RemoveNewItemInfo(Tab.EquipItem, 12);
        // A stack that is gone must take its mark along, or the dot would stay with nothing to
        // look at. This and the removal above bring the reports to three.
        Merge(changes => changes.consume_inventory = [Stack(20, Ruby, 0, DELETE)]);
        Assert.Equal((false, 3), (GameNotificationManager.ShowNotification(InventoryNoti), _told));
        // What lies there already when a character comes back has been seen.
        GameNotificationManager.Initialize();
        Assert.Empty(New);
    }

    [Fact]
    public void A_kind_of_guardian_is_new_only_when_the_character_had_none()
    {
        Rows.Set<TBL.Guardian.Guardian>("ID=7", "ID=8");
        Player.guardianList = [new t_guardian { guardian_uid = 1, id = 7 }];
        // The player already has kind 7, so another one is nothing new. Kind 8 comes twice in one
        // change, and the second must not make the first look familiar.
        Merge(changes => changes.guardianList = [Light(2, 7), Light(3, 8), Light(4, 8)]);
        Assert.Equal((false, true), (GameNotificationManager.ShowNotification(GuardianNoti, 7, 0), GameNotificationManager.ShowNotification(GuardianNoti, 8, 0)));

        static t_guardian Light(ulong uid, int id) => new() { guardian_uid = uid, id = id, eflag = INSERT };
    }

    /// <summary>
    /// Twenty minutes across midnight make the missions new, while almost a whole day within one
    /// date does not. The last row has the same day number a month later, so comparing the day
    /// alone would fail.
    /// </summary>
    [Theory]
    [InlineData("2027-01-05 23:50", "2027-01-06 00:10", true)]
    [InlineData("2027-01-05 00:10", "2027-01-05 23:50", false)]
    [InlineData("2027-01-05 12:00", "2027-02-05 13:00", true)]
    public void The_missions_of_a_day_are_new_until_they_were_seen(string seen, string now, bool isNew)
    {
        Assert.True(GameNotificationManager.ShowNotification(MissionNoti));
        SetClock(seen);
        GameNotificationManager.UpdateMissionRefreshInfo(false);
        SetClock(now);
        // Initializing again must find the stored time, as when the character comes back later.
        GameNotificationManager.Initialize();
        Assert.Equal(isNew, GameNotificationManager.ShowNotification(MissionNoti));
    }

    [Fact]
    public void A_skill_has_a_dot_when_it_is_open_and_can_be_paid()
    {
        Rows.Set<TBL.PlayerSkill.Skill>("PlayerSkillID=5 ClassType=Varnoth");
        // Skill 5 is opened by skill 4 at level 2, and needs character level 3. Its 1001 gold at a
        // ratio of 0.5 make 500.5, of which 500 are asked: 500 is enough and 499 is not.
        Rows.Set<TBL.PlayerSkillLevel.Info>(
            "Index=1 PlayerSkillID=4 Level=2 OpenPlayerSkillID=5", "Index=2 PlayerSkillID=5 Level=1 SkillLearnLevel=3 NeedGold=1001");
        Rows.Set<TBL.PlayerPassive.Info>();
        Rows.Set<TBL.VIP.VIPInfo>("VIPLevel=0 PlayerSkillNeedGoldRatio=0.5");
        (Player.character.class_type, Player.character.level) = (eCharacterClassType.Varnoth, 3);
        Player.cost = [new t_cost { type = eCostType.Gold, value = 500 }];
        Player.skillList = [new t_skill_info { id = 4, level = 1 }];
        Assert.False(GameNotificationManager.ShowSkillNotification());
        Player.skillList[0].level = 2;
        Assert.True(GameNotificationManager.ShowSkillNotification());
        Player.cost[0].value = 499;
        Assert.False(GameNotificationManager.ShowSkillNotification());
        Player.cost[0].value = 500;
        // Skill 5 is now learned and the table has no further level, so the gold no longer
        // matters.
        Player.skillList.Add(new t_skill_info { id = 5, level = 1 });
        Assert.False(GameNotificationManager.ShowSkillNotification());
    }

    [Fact]
    public void A_creature_has_a_dot_for_the_next_reward_only()
    {
        // The next reward is the one after the level reached. At level 0 it needs 5 normal kills,
        // and 9 are enough; at level 1 it needs 10, so the dot goes. At level 2 none is left, even
        // with 99 kills. The hard row needs 2.
        Rows.Set<TBL.BossDictionary.DungeonBoss>("Monster_ID=9 NormalKillAmount=0|5|10 NormalKillReward=1|1|1 HardKillAmount=0|2 HardKillReward=1|1");
        Rows.Set<TBL.BossDictionary.RaidBoss>();
        var kills = new t_boss_dictionary { id = 9, kill_amount = [9, 1], reward_level = [0, 0] };
        Player.boss_dictionary = [kills];
        Assert.True(GameNotificationManager.ShowBossDictionaryNotification());
        kills.reward_level[0] = 1;
        Assert.False(GameNotificationManager.ShowBossDictionaryNotification());
        (kills.kill_amount[0], kills.reward_level[0]) = (99, 2);
        Assert.False(GameNotificationManager.ShowBossDictionaryNotification());
        kills.kill_amount[1] = 2;
        Assert.Equal((false, true), (GameNotificationManager.ShowNormalBossDictionaryNotification(), GameNotificationManager.ShowHardBossDictionaryNotification()));
    }

    /// <summary>
    /// Read with the invariant culture, so that the dates mean the same on every machine.
    /// </summary>
    private static void SetClock(string time) => NetworkDevice.SetNow(DateTime.Parse(time, System.Globalization.CultureInfo.InvariantCulture));

    /// <summary>
    /// Goes through the same property as the changes from the server, so the manager hears of it;
    /// writing to the record directly would skip that.
    /// </summary>
    private static void Merge(Action<PCTables> change)
    {
        var changes = PCTables.Create();
        change(changes);
        Global.DataManager.GameDataTable = changes;
    }

    /// <summary>
    /// Without a flag it is something the player already has; in a change the flag tells whether it
    /// comes, changes or goes.
    /// </summary>
    private static t_equip_item Piece(ulong uid, eDirtyFlag flag = NONE) => new() { item_uid = uid, item_id = Sword, eflag = flag };

    private static t_consume_item Stack(ulong uid, int id, int count, eDirtyFlag flag = NONE) => new() { item_uid = uid, item_id = id, count = count, eflag = flag };
}
