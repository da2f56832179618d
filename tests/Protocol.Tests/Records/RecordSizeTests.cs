using DB;
using DB.game;
using DB.game.ranking;
using Protocol.Tests.Core;
using ZozivuVIR;

namespace Protocol.Tests.Records;

/// <summary>A column of another width, or one too many, would shift everything that follows it.</summary>
public class RecordSizeTests
{
    public static TheoryData<t_game, int> Records => new()
    {
        { new t_item(), 33 },
        { new t_equip_item(), 89 },
        { new t_consume_item(), 45 },
        { new t_equip_item_option_open_change_info(), 38 },
        { new t_item_buff_group(), 25 },
        { new t_costume_equip_item(), 41 },
        { new t_costume_gacha_fixed_count(), 19 },
        { new t_costume_style(), 27 },
        { new t_item_dictionary(), 38 },
        { new t_boss_dictionary(), 43 },
        { new t_quest(), 35 },
        { new t_quest_clear(), 70 },
        { new t_mission_info(), 263 },
        { new t_achievement(), 39 },
        { new t_dungeon(), 58 },
        { new t_pve_velmarch_info(), 38 },
        { new t_tutorial_force(), 26 },
        { new t_tutorial_system(), 62 },
    };

    [Theory]
    [MemberData(nameof(Records), DisableDiscoveryEnumeration = true)]
    public void A_marked_record_has_its_agreed_size(t_game record, int size)
    {
        record.eflag = eDirtyFlag.TRANSPORT;
        Assert.Equal(size, Wire.Bytes(record).Length);
    }

    [Fact]
    public void Empty_sets_have_their_agreed_sizes()
    {
        Assert.Equal(154, Wire.Bytes(PCTables.Create()).Length);
        Assert.Equal(13, Wire.Bytes(TotalRanking.Create()).Length);
    }
}
