/*
 * Checks RankManager and its ranking entries without any screen: how lists are sorted and filled,
 * how days are divided, when red dots appear and what happens when a request fails. The
 * constructor fixes the clock and a ranking rule with a limit of ten places, and the tests feed
 * rows straight into the manager. RankManager is static, so a test must clear or replace the lists
 * it uses, and the order of calls within a test is part of what it checks.
 */
using DB;
using DB.game;
using DB.game.ranking;
using Protocol.Tests.Tables;
using TBL.ItemTable;
using TBL.Ranking;

namespace Game.Tests.Features.Ranking;

/// <summary>What the client makes of the rankings that it is told.</summary>
public sealed class RankingTests : GameHost
{
    /// <summary>
    /// Yesterday is 20310430 by this clock, which the rows in the division test are built around.
    /// </summary>
    private static readonly DateTime s_now = new(2031, 5, 1, 12, 0, 0);

    public RankingTests()
    {
        NetworkDevice.SetNow(s_now);
        Rows.Set<BaseValue>("ID=1 DailyStartTime=23:59:59 DailyEndTime=00:00:00 DailyLimitCount=10");
    }

    [Fact]
    public void The_ranked_look_as_told_and_the_player_as_he_is()
    {
        var player = RecordHost.Player;
        (player.character.character_uid, player.battlePower.value) = (1, 500);
        // The player's own values differ from the told ones on purpose: 500 against 1 in battle
        // power, item 10 against item 99. The result shows which source was used.
        player.equipment = [new t_equip_item { item_id = 10 }];
        var list = new List<CommanderRankingPVPData>();
        RankManager.SortCommanderList(
            list, [new t_pvp_crimson_battle { character_uid = 2, rank = 5, battle_power = 70 }, new t_pvp_crimson_battle { character_uid = 1, rank = 3, battle_power = 1 }],
            [new t_equip_item { character_uid = 2, item_id = 20 }, new t_equip_item { character_uid = 1, item_id = 99 }], [], [new t_customizing { character_uid = 1 }]);
        // Rank 3 comes before rank 5 although it was given second. The player's row carries his
        // own 500 and item 10, the other row the told 70 and item 20.
        Assert.Equal([(500, 10), (70, 20)], list.Select(static one => (one.battlePower, one.equipItemIDList![0].Value)));
        // The one customizing row belongs to character 1, so the other entry stays without.
        Assert.Null(list[1].customizing);
        // Taking a piece off changes nothing in the list until it is refreshed, and never the records.
        player.equipment.Clear();
        Assert.Single(list[0].equipmentList!);
        Assert.True(list[0].IsChanged(player));
        // This entry is another character's, so refreshing it with the player must leave its
        // equipment alone.
        list[1].RefreshUserInfo(player);
        Assert.Single(list[1].equipmentList!);
        list[0].RefreshUserInfo(player);
        Assert.Empty(list[0].equipmentList!);
    }

    [Fact]
    public void The_level_of_what_is_worn_goes_over_all_parts()
    {
        Rows.Set<Item>("ID=1 ItemGroupType=Equipment ItemLevel=10", "ID=2 ItemGroupType=Equipment ItemLevel=20", "ID=3 ItemGroupType=Equipment ItemLevel=30");
        Rows.Set<EquipItem>("ID=1 EquipSlot=Weapon", "ID=2 EquipSlot=Armor", "ID=3 EquipSlot=Belt");
        var one = new CommanderRankingPVPData { equipmentList = [.. Enumerable.Range(1, 3).Select(static id => new t_equip_item { item_id = id })] };
        // The three levels add up to 60, and 60 / 8 = 7.5. Empty parts count as zero; the worn
        // pieces alone would average 20.
        Assert.Equal(7.5f, one.GetTotalItemLevel());
    }

    [Fact]
    public void Yesterday_is_the_present_ranking_and_all_else_an_earlier_one()
    {
        // Both lists start with a blank row, which must be gone afterwards: the lists are
        // refilled, not added to.
        List<t_total_ranking> current = [new()], previous = [new()];
        // The two rows of 20310430 come out as ranks 1 and 2. The older row and today's both land
        // among the earlier ones, as 1 and 4.
        RankManager.GetDivisionRankingList([Row(20310430, 2), Row(20310429, 1), Row(20310501, 4), Row(20310430, 1)], current, previous);
        Assert.Equal([1, 2], current.Select(static row => row.rank));
        Assert.Equal([1, 4], previous.Select(static row => row.rank));
    }

    /// <summary>A new place is marked until the player has looked at it.</summary>
    [Fact]
    public void A_place_is_news_once()
    {
        const ulong Me = 7;
        Look(3, isNews: true);
        RankManager.ReadRedDot(ContentsType.BattlePower_DailyRank, null);
        Assert.False(RankManager.IsCharRedDot());
        // Place 3 has been read, so it is no news again, but moving up to 2 is.
        Look(3, isNews: false);
        Look(2, isNews: true);
        // Beyond the limit nothing is marked and nothing forgotten.
        Look(11, isNews: false);
        Look(3, isNews: false);
        // Who was not on the list comes back as somebody new.
        Look(null, isNews: false);
        Look(3, isNews: true);

        void Look(int? rank, bool isNews)
        {
            // The manager reads this shared list, so it holds at most the one row under test. A
            // null rank leaves it empty, as for somebody who is not ranked.
            RankManager.CurBattlePowerList.Clear();
            if (rank is { } place) RankManager.CurBattlePowerList.Add(new t_total_ranking { character_uid = Me, rank = place });
            RankManager.SetTotalRankingRedDotList(Me);
            Assert.Equal((isNews, false), (RankManager.IsRedDot(ContentsType.BattlePower_DailyRank), RankManager.IsGuildRedDot()));
        }
    }

    [Fact]
    public void A_new_day_marks_the_rankings_until_they_are_looked_at()
    {
        RecordHost.Player.character.character_uid = 7;
        Assert.True(RankManager.SetRenewDayRankingRedDot(s_now));
        // The second call on the same day reports nothing new, yet the mark itself stays until it
        // is read.
        Assert.False(RankManager.SetRenewDayRankingRedDot(s_now));
        Assert.True(RankManager.IsRenewDayRankingRedDot);
        RankManager.ReadRenewDayRedDot();
        // The same character signs in again.
        InPlay.ForgetAll();
        // What was looked at must outlast ForgetAll, or signing in again would mark the same day
        // twice.
        Assert.False(RankManager.SetRenewDayRankingRedDot(s_now));
        Assert.True(RankManager.SetRenewDayRankingRedDot(s_now.AddDays(1)));
    }

    /// <summary>Without a connection nothing comes, so the next opening asks again.</summary>
    [Fact]
    public void What_failed_is_asked_for_again()
    {
        var wasTold = false;
        var steps = RankManager.WaitTotalRankingRecv(() => wasTold = true);
        while (steps.MoveNext()) Assert.True(((Task)steps.Current!).IsCompleted);
        // The caller is told even on failure, so it is not left waiting. The ranking does not
        // count as received, and the next request is allowed.
        Assert.Equal((true, false, true), (wasTold, RankManager.IsRecvTotalRanking, RankManager.GetRequestTotalRank()));
    }

    private static t_total_ranking Row(int date, int rank) => new() { date = date, rank = rank };
}
