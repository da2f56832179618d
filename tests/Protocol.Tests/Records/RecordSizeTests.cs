/*
 * Pins the number of bytes that records take on the wire, by creating each with its default values
 * and measuring what Wire.Bytes returns. Adding, removing or widening a column changes the count
 * and fails the case of that record.
 */
using DB;
using DB.game;
using DB.game.ranking;
using Protocol.Tests.Core;
using ZozivuVIR;

namespace Protocol.Tests.Records;

/// <summary>A column of another width, or one too many, would shift everything that follows it.</summary>
public class RecordSizeTests
{
    /// <summary>
    /// The sizes hold for newly constructed records, including whatever arrays their constructors
    /// set up.
    /// </summary>
    public static TheoryData<Type, int> Records => new()
    {
        { typeof(t_item), 33 },
        { typeof(t_equip_item), 89 },
        { typeof(t_consume_item), 45 },
        { typeof(t_equip_item_option_open_change_info), 38 },
        { typeof(t_item_buff_group), 25 },
        { typeof(t_costume_equip_item), 41 },
        { typeof(t_costume_gacha_fixed_count), 19 },
        { typeof(t_costume_style), 27 },
        { typeof(t_item_dictionary), 38 },
        { typeof(t_boss_dictionary), 43 },
        { typeof(t_quest), 35 },
        { typeof(t_quest_clear), 70 },
        { typeof(t_mission_info), 263 },
        { typeof(t_achievement), 39 },
        { typeof(t_dungeon), 58 },
        { typeof(t_pve_velmarch_info), 38 },
        { typeof(t_tutorial_force), 26 },
        { typeof(t_tutorial_system), 62 },
    };

    [Theory]
    [MemberData(nameof(Records))]
    public void A_marked_record_has_its_agreed_size(Type type, int size)
    {
        // Needs a public constructor without parameters and a class derived from t_game, or the
        // case fails before anything is measured.
        var record = (t_game)Activator.CreateInstance(type)!;
        record.eflag = eDirtyFlag.TRANSPORT;
        Assert.Equal(size, Wire.Bytes(record).Length);
    }

    [Fact]
    public void Empty_sets_have_their_agreed_sizes()
    {
        // Create supplies the set, and nothing is added or marked before it is measured.
        Assert.Equal(154, Wire.Bytes(PCTables.Create()).Length);
        Assert.Equal(13, Wire.Bytes(TotalRanking.Create()).Length);
    }
}
