/*
 * Checks how guild, friend, ranking and trade records take changes and how they travel. For
 * changes, a held record receives another one through AffectedTables, and the eflag of the
 * incoming record decides how its columns are merged. For transport, rows are written to bytes and
 * read back, or compared with the expected hex text. The mailbox and guild test joins both: send,
 * CopyFrom, then ArrangeTables.
 */
using DB.account;
using DB.game.friend;
using DB.game.guild;
using DB.game.guild.recommend;
using DB.game.pc.guild;
using DB.game.ranking;
using DB.guild_ranking;
using DB.trade;
using DB.trade.Summary;
using Protocol.Tests.Core;
using ZozivuVIR;
using ZozivuVIR.StreamExtensions;
using static ZozivuVIR.eDirtyFlag;
using t_guild_info = DB.game.guild.t_guild_info;

namespace Protocol.Tests.Records;

public class SocialRecordsTests
{
    private static readonly DateTime s_old = new(2020, 1, 1), s_new = new(2024, 1, 1);

    [Fact]
    public void Some_columns_start_as_something_else_than_zero_and_return_to_it()
    {
        // Both columns start away from their initial values, so the reset can be seen. DELETE
        // followed by ArrangeTables must bring back ACTIVE and Manual.
        var header = new t_guild_info { guild_activity_state = eGuildActivityState.INACTIVE, guild_join_type = eGuildJoinType.Auto };
        header.AffectedTables(new t_guild_info { eflag = DELETE });
        header.ArrangeTables();
        Assert.Equal((eGuildActivityState.ACTIVE, eGuildJoinType.Manual), (header.guild_activity_state, header.guild_join_type));
        Assert.Equal((eGuildActivityState.ACTIVE, eGuildJoinType.Manual),
            (new t_guild_recommend().guild_activity_state, new t_guild_recommend().guild_join_type));
        Assert.Equal((eGuildActivityState.ACTIVE, eGuildActivityState.ACTIVE),
            (new t_guild_join_request().guild_activity_state, new t_guild_invited().guild_activity_state));

        // OnDestroy must return both ranks to int.MaxValue, not to 0.
        var honor = new t_pvp_honor_ranking { rank = 3 };
        honor.OnDestroy();
        Assert.Equal((int.MaxValue, int.MaxValue), (honor.rank, honor.before_rank));
        Assert.Equal((1, 1), ((int)new t_total_ranking_maintenance().type, (int)new t_guild_total_ranking_maintenance().type));
    }

    [Fact]
    public void A_friend_moves_by_what_the_change_sets()
    {
        var friend = new t_friend { friend_battle_power = 5, is_allow_whisper = 127, send_point_date = s_old, friend_date = s_old };
        // With UPDATE_INCREASE the battle power stays 5, neither added nor replaced. The whisper
        // column is added as an sbyte, so 127 + 1 wraps to -128. The change leaves send_point_date
        // at its default, which keeps the old date.
        friend.AffectedTables(new t_friend { eflag = UPDATE_INCREASE, friend_battle_power = 6, is_allow_whisper = 1, friend_date = s_new });
        Assert.Equal((5, sbyte.MinValue, s_old, s_new),
            (friend.friend_battle_power, friend.is_allow_whisper, friend.send_point_date, friend.friend_date));
        // With UPDATE_NO_INCREASE the battle power is replaced by 6, while friend_date keeps s_new
        // although the change carries s_old.
        friend.AffectedTables(new t_friend { eflag = UPDATE_NO_INCREASE, friend_battle_power = 6, friend_date = s_old });
        Assert.Equal((6, s_new), (friend.friend_battle_power, friend.friend_date));
    }

    [Fact]
    public void A_guild_member_gains_entry_by_entry()
    {
        var member = new t_guild_member { level = 4, is_online = true, last_online_date = s_old };
        member.guild_one_day_activitie_list[3] = 7;
        // The change leaves is_online and last_online_date at their defaults, and these must not
        // overwrite the held values. The level is added: 4 + 1 = 5.
        var gain = new t_guild_member { eflag = UPDATE_INCREASE, level = 1 };
        gain.guild_one_day_activitie_list[3] = 1;
        // Entry 19 can be assigned because a new record already has its entries. Dates are taken
        // entry by entry as well: entry 3 gains 7 + 1 = 8, but its date stays at the default.
        gain.activitie_update_date_list[19] = s_new;
        member.AffectedTables(gain);
        Assert.Equal((5, true, s_old), (member.level, member.is_online, member.last_online_date));
        Assert.Equal([0, 0, 0, 8, 0], member.guild_one_day_activitie_list[..5]);
        Assert.Equal((default, s_new), (member.activitie_update_date_list[3], member.activitie_update_date_list[19]));
    }

    [Fact]
    public void Lists_take_rows_of_derived_classes_and_refuse_others()
    {
        var listing = new t_trade_sold_out_guardian { eflag = TRANSPORT, trade_uid = 5, passive_level = [1, 2, 3] };
        // The receiver asks for the base class and must still get the derived row, including its
        // three passive levels.
        var sold = Assert.Single(Send<t_trade_guardian>(listing));
        Assert.IsType<t_trade_sold_out_guardian>(sold);
        Assert.Equal((5UL, 3, 0x2766EB22), (sold.trade_uid.Value, sold.passive_level.Length, sold.ClassId__));

        // CopyTable has to keep the derived class too, or member_count would be lost.
        var guild = Assert.Single(Send<t_total_ranking>(new t_guild_total_ranking { eflag = TRANSPORT, rank = 1, member_count = 30 }));
        Assert.Equal(30, Assert.IsType<t_guild_total_ranking>(guild.CopyTable()).member_count);

        Assert.Throws<InvalidCastException>(() => Send<t_trade_guardian>(new t_trade_log_buy_guardian()));

        static List<T> Send<T>(Class row) where T : Class
        {
            var writer = new BinaryWriter();
            // Writing as a list of Class accepts rows of other families, so a mismatch shows up in
            // ReadObjects, where the cast to T fails.
            writer.WriteObjects(new List<Class> { row });
            var reader = new BinaryReader(writer.Written.ToArray());
            // The list starts as null, so ReadObjects has to create it through the ref parameter.
            List<T>? list = null;
            reader.ReadObjects(ref list);
            return list!;
        }
    }

    [Fact]
    public void Rows_of_the_servers_registers_travel_without_a_mark()
    {
        // The value follows four leading bytes as eight little-endian bytes, twelve in all, with
        // no bytes for a mark.
        Assert.Equal("D19E6271" + "0700000000000000", Wire.Hex(new t_event_version { event_version = 7 }));
        Assert.Equal("7AF0C635" + "0500000000000000", Wire.Hex(new t_trade_uid_unique { trade_uid = 5 }));
    }

    [Fact]
    public void Market_summaries_are_absent_without_entries_and_never_share_them()
    {
        Item[] items = [new(7, 12.5f, 3)];
        var summary = new ItemArray(items);
        // The source array is cleared after the summary was built. The summary must hold its own
        // copy, or zeros would be written below.
        items[0] = default;
        var writer = new BinaryWriter();
        summary.Write(writer);
        new ItemArray([]).Write(writer);
        // A presence byte 01, the count 1, then 7, 12.5 and 3 in four little-endian bytes each;
        // 12.5 is 0x41480000. The empty summary is the single byte 00.
        Assert.Equal("01" + "01000000" + "07000000" + "00004841" + "03000000" + "00", Convert.ToHexString(writer.Written));

        var reader = new BinaryReader(writer.Written.ToArray());
        ItemArray read = default;
        read.Read(ref reader);
        Assert.Equal(12.5f, Assert.Single(read.Items!).LowCost);
        // The same variable is read again, so Read must replace the earlier items with null and
        // not leave them in place.
        read.Read(ref reader);
        Assert.Null(read.Items);
    }

    [Fact]
    public void A_complete_mailbox_or_guild_starts_in_key_order_without_marks()
    {
        var received = new GuildTables();
        // The members are sent out of order, and 5 carries DELETE. After CopyFrom and
        // ArrangeTables, 2 and 9 remain in ascending order with their marks cleared.
        received.guild_member_list.AddRange([Member(9), Member(2), Member(5, DELETE)]);
        (received.info.eflag, received.info.guild_name) = (TRANSPORT, "Lantern");
        var held = GuildTables.Create();
        held.CopyFrom(Wire.Send(received));
        held.ArrangeTables();
        Assert.Equal([(2, NONE), (9, NONE)], held.guild_member_list.Select(member => (member.character_uid.Value, member.eflag)));
        Assert.Equal(("Lantern", NONE), (held.info.guild_name, held.info.eflag));

        static t_guild_member Member(ulong uid, eDirtyFlag mark = TRANSPORT) => new() { eflag = mark, guild_uid = 1, character_uid = uid };
    }
}
