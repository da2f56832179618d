/*
 * Sets up the guild pages in various states, one nested class per exhibit. Start prepares the
 * client, the tables, the clock and the player, and gives GuildManager either the guild from Make
 * or an empty one with an invitation and a request. Open does the same and then shows the main
 * page, on which many exhibits go on to choose a tab or open a part. What a page shows thus comes
 * from the manager's data, which must be in place before it opens.
 */
using DB;
using DB.game;
using DB.game.guild;
using DB.game.pc.guild;
using Gallery.Widgets;
using Game;
using MultiGame;

namespace Gallery.Party;

/// <summary>The pages of guilds, from without and from within.</summary>
internal static class Guilds
{
    /// <summary>
    /// The order matters: the first entry becomes member 1, the uid that Start gives the player, so
    /// the player is the guild's master. Describe for recommended guilds also takes its masters'
    /// names from here by place.
    /// </summary>
    private static readonly (string Name, eCharacterClassType Class, eGuildMemberAuthority Rank)[] s_members =
    [
        ("Ines", eCharacterClassType.Varnoth, eGuildMemberAuthority.Master), ("Bollard", eCharacterClassType.Nimsa, eGuildMemberAuthority.SubMaster),
        ("<b>Tern</b>", eCharacterClassType.Kesso, default), ("Matchbox", eCharacterClassType.Tovira, default), ("Ebb", eCharacterClassType.Ashvel, default),
        ("Gutter", eCharacterClassType.Quenlor, default), ("Odile", eCharacterClassType.Varnoth, default),
    ];

    /// <summary>
    /// The search for exhibits covers nested types, so a marked class with its own Build is enough
    /// to add a state.
    /// </summary>
    [Exhibit("guild-new", "Without a guild")]
    internal static class None
    {
        public static void Build(Stage stage) => Open(stage, isMember: false);
    }

    [Exhibit("guild-emblem", "An emblem is chosen")]
    internal static class Emblem
    {
        public static void Build(Stage stage) => Open(stage, isMember: false)?.OnOpen_GuildEmblem(false);
    }

    [Exhibit("guild-form", "A guild is founded")]
    internal static class Form
    {
        public static void Build(Stage stage) => Open(stage, isMember: false)?.OnOpen_GuildCreate(true, GuildManager.MakeGuildEmblemId(4, 3));
    }

    [Exhibit("guild-find", "Guilds to choose from")]
    internal static class Find
    {
        public static void Build(Stage stage)
        {
            var page = Open(stage, isMember: false);
            // The four places give different emblems and grades, and join types that alternate
            // between Auto and Manual.
            GuildManager.ShowRecommended([Describe("Wet Boots", 0), Describe("Old Salts", 1), Describe("Loose Rope", 2), Describe("Clause 9", 3)]);
            page?.OnOpen_JoinGuild();
        }
    }

    [Exhibit("guild-waiting", "Guilds that wait for an answer")]
    internal static class Waiting
    {
        /// <summary>
        /// Start has given a player without a guild one invitation and one request of his own, so
        /// there is something to wait for.
        /// </summary>
        public static void Build(Stage stage) => Open(stage, isMember: false)?.SetTab(2);
    }

    [Exhibit("guild-own", "The player's own guild")]
    internal static class Own
    {
        public static void Build(Stage stage) => Open(stage, isMember: true);
    }

    [Exhibit("guild-members", "Who is in a guild, and what one may do with him")]
    internal static class Members
    {
        public static void Build(Stage stage)
        {
            // Without a page there is nothing to select in, so the scene stays as it is.
            if (Open(stage, isMember: true) is not { } page) return;
            page.SetTab(3);
            var list = page.GetComponentInChildren<UIGuildPage_Member>()!;
            // The slots are looked up after the tab is chosen. Index 1 takes the second slot, so
            // at least two must exist.
            list.OnClick_MemberListSlot(page.Owner.GetComponentsInChildren<UIGuildPage_GuildMemberListSlot>()[1]);
        }
    }

    [Exhibit("guild-requests", "Who wants to join a guild")]
    internal static class Requests
    {
        /// <summary>
        /// The one who asks to join is the single entry that Make puts in the approval list.
        /// </summary>
        public static void Build(Stage stage) => Open(stage, isMember: true)?.SetTab(1);
    }

    [Exhibit("guild-manage", "What a master says of his guild")]
    internal static class Manage
    {
        public static void Build(Stage stage)
        {
            // The page is opened for its effect and lies below the popup; its result is not
            // needed.
            Open(stage, isMember: true);
            Global.UIManager.OpenUI<UIGuildManagePopup>(false);
        }
    }

    [Exhibit("guild-other", "Another guild")]
    internal static class Other
    {
        public static void Build(Stage stage)
        {
            Open(stage, isMember: false);
            // The guild goes straight to the popup and not to GuildManager, so the player stays
            // without one.
            Global.UIManager.OpenUI<UIGuildInfoPopup>(false)?.SetGuild(Make());
        }
    }

    [Exhibit("guild-shop", "Goods of a guild")]
    internal static class Shop
    {
        public static void Build(Stage stage)
        {
            // Start is called instead of Open, so the shop appears without the guild page.
            Start(stage, isMember: true);
            int[] goods = [310002, 340002, 330005, 340003, 350004, 350009];
            // Places 2 and 5 are closed, the other four open, and place 1 is already bought.
            foreach (var (place, id) in goods.Index())
                RecordHost.Player.guild_shop_product_list.Add(new t_guild_shop_product { InnerIndex = place, GuildShopProductID = id, is_open = place % 3 != 2, is_purchase = place == 1 });
            Global.UIManager.OpenUI<UIGuildShopWidget>(false);
        }
    }

    /// <summary>
    /// Gives null when the page does not open, which is why callers use a null check before they go
    /// on.
    /// </summary>
    private static UIGuildPage? Open(Stage stage, bool isMember)
    {
        Start(stage, isMember);
        return Global.UIManager.OpenUIScene<UIGuildPage>();
    }

    private static void Start(Stage stage, bool isMember)
    {
        Client.Start(stage);
        Client.Read<TBL.PlayerTable.Loader>();
        Client.Read<TBL.ConstTable.Loader>();
        Client.Read<TBL.GuildTable.Loader>();
        Client.Read<TBL.GuildShop.Loader>();
        Client.Read<TBL.ItemTable.Loader>();
        // The clock is set before Make runs, because the members' last visits are counted back
        // from it.
        NetworkDevice.SetNow(DateTime.UtcNow);
        // Uid 1 matches the first member that Make describes.
        RecordHost.Player.character.character_uid = 1;
        RecordHost.Player.cost.Add(new t_cost { type = eCostType.Gold, value = 12345 });
        var info = GuildInfo.Create();
        // Invitations and requests make sense just for a player without a guild, so a member's
        // lists are left as created.
        if (!isMember)
        {
            info.guild_invited_list.Add(new t_guild_invited { guild_uid = 5, guild_name = "Night Oil", guild_mark = GuildManager.MakeGuildEmblemId(2, 1), guild_grade = 3, guild_member_count = 9, guild_master_character_name = "Pebbleknot", guild_member_avg_battle_power = 8123 });
            info.guild_join_request_list.Add(new t_guild_join_request { guild_uid = 6, guild_name = "Second Tea", guild_mark = GuildManager.MakeGuildEmblemId(5, 4), guild_grade = 2, guild_member_count = 8, guild_master_character_name = "Ropehat", guild_member_avg_battle_power = 6021 });
        }
        GuildManager.InitGuildInfo(info, eGuildUpdateType.None);
        GuildManager.InitGuildTables(isMember ? Make() : GuildTables.Create(), eGuildUpdateType.None);
    }

    /// <summary>
    /// Place drives all the values: place 1 gives uid 11, emblem parts 2 and 3, grade 2, 8 members,
    /// joining by Manual and an average power of 4500. It must stay below the number of entries in
    /// s_members.
    /// </summary>
    private static RecommendGuildInfo Describe(string name, int place) => new()
    {
        guild_uid = (ulong)place + 10,
        guild_name = name,
        guild_mark = GuildManager.MakeGuildEmblemId((short)(place + 1), (short)(place + 2)),
        guild_grade = (short)(place + 1),
        guild_member_count = (short)(7 + place),
        guild_join_type = place % 2 == 0 ? eGuildJoinType.Auto : eGuildJoinType.Manual,
        guild_master_character_name = s_members[place].Name,
        guild_member_avg_battle_power = 1500 * (place + 2),
    };

    /// <summary>
    /// Builds a fresh guild at each call, so callers do not share lists. It needs the clock set by
    /// Start.
    /// </summary>
    private static GuildTables Make()
    {
        var guild = GuildTables.Create();
        (guild.info.guild_uid, guild.info.guild_name, guild.info.guild_mark, guild.info.guild_grade, guild.info.guild_point) = (9, "Lamplights", GuildManager.MakeGuildEmblemId(2, 5), 2, 2345);
        (guild.info.guild_public_notice, guild.info.guild_private_notice, guild.info.guild_mineral) = ("We light what others forgot.", "Bring oil on Thursday. Not lamp oil. Olive.", 120);
        // One is added to the place so that uids start at 1 and not at 0.
        foreach (var (place, member) in s_members.Index())
            guild.guild_member_list.Add(Describe(place + 1, member.Name, member.Class, member.Rank));
        // The count is taken from the list once it is filled, so it stays right when s_members
        // changes; the two people added below are not members and do not count.
        guild.info.guild_member_count = (short)guild.guild_member_list.Count;
        // Uids 20 and 21 lie clear of the members' 1 to 7.
        guild.guild_join_approval_request_list.Add(Describe(20, "Hask", eCharacterClassType.Nimsa, default));
        guild.guild_invite_list.Add(Describe(21, "Merrit", eCharacterClassType.Kesso, default));
        return guild;
    }

    /// <summary>
    /// Derives a member's values from the uid: number 3 has level 17, power 2700, is offline as a
    /// multiple of 3, and was last seen 9 hours ago. The guild's uid repeats the 9 set in Make, and
    /// the two must agree.
    /// </summary>
    private static t_guild_member Describe(int uid, string name, eCharacterClassType type, eGuildMemberAuthority rank) => new()
    {
        guild_uid = 9,
        character_uid = (ulong)uid,
        character_name = name,
        class_type = type,
        guild_authority = rank,
        level = (short)(8 + 3 * uid),
        battle_power = 900 * uid,
        is_online = uid % 3 != 0,
        last_online_date = NetworkDevice.Now.AddHours(-uid * uid),
        character_mineral = 75,
    };
}
