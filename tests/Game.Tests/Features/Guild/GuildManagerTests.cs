/*
 * Drives the static guild state of GuildManager with hand-made tables and checks the members,
 * ranks, red dots and events that come of it. A test first loads a full state with an Init call or
 * a Create update, then sends changes whose rows carry an eflag saying what happened to them. The
 * helpers Tables and Member build rows without an eflag, as a loaded state has them. The state is
 * static, so the tests rely on the host they derive from and on loading their own guild first.
 */
using DB;
using DB.game.guild;
using DB.game.pc.guild;
using MultiGame;
using ZozivuVIR;
using static Game.GuildManager;

namespace Game.Tests.Features.Guild;

public sealed class GuildManagerTests : GameHost
{
    private const ulong Me = 7;

    /// <summary>
    /// Holds the arguments of each GuildInfoChange event in order: index 0 is the update type,
    /// index 1 the tables that came with it.
    /// </summary>
    private readonly List<object[]> _heard = [];

    public GuildManagerTests()
    {
        RecordHost.Player.character.character_uid = Me;
        Global.EventTriggerManager.AddListener(args => _heard.Add(args), QXEventTriggerType.GuildInfoChange);
    }

    [Fact]
    public void A_change_goes_into_the_guild_and_tells_what_happened()
    {
        UpdateGuildTables(Tables((Me, eGuildMemberAuthority.Master, "Ann")), eGuildUpdateType.Create);
        // The first guild raises two events, None before Create, so the approval below is the
        // third.
        Assert.Equal([eGuildUpdateType.None, eGuildUpdateType.Create], _heard.Select(static args => args[0]));
        Assert.True(HasGuild() && IsGuildMaster());
        // Mates are told from strangers by it.
        Assert.Equal(1UL, SceneHost.Guild().Value);

        var changes = GuildTables.Create();
        changes.guild_member_list.AddRange([Member(8, eGuildMemberAuthority.None, "Cid"), Member(9, eGuildMemberAuthority.SubMaster, "Eve"), Member(10, eGuildMemberAuthority.None, "Bea")]);
        changes.guild_member_list.ForEach(static row => (row.eflag, row.is_online) = (eDirtyFlag.INSERT, true));
        UpdateGuildTables(changes, eGuildUpdateType.JoinApproval);
        Assert.Same(changes, _heard[^1][1]);
        // Rank goes before name: Ann is master, Eve deputy, then Bea and Cid by name, although
        // they were added as Cid, Eve, Bea.
        Assert.Equal(["Ann", "Eve", "Bea", "Cid"], GuildManager.Tables!.guild_member_list.Select(static row => row.character_name));
        // Eve is the one deputy, and a uid that is not in the list yields None instead of failing.
        Assert.Equal((1, eGuildMemberAuthority.None), (GetGuildMemberCount(eGuildMemberAuthority.SubMaster), GetAuthority(99)));

        // A null change is passed over without an event, so the count stays at three: None,
        // Create, JoinApproval.
        UpdateGuildTables(null, eGuildUpdateType.Update);
        Assert.Equal(3, _heard.Count);
    }

    [Fact]
    public void The_first_request_lights_a_dot_until_it_is_answered()
    {
        var told = 0;
        InitGuildTables(Tables((Me, eGuildMemberAuthority.Master, "Ann")), eGuildUpdateType.None);
        InitGuildInfo(GuildInfo.Create(), eGuildUpdateType.None);
        RegRedDotAction(GuildRedDotType._JOIN_REQUEST, true, Tell);
        // Registering the same action again must not make it run twice; one request leaves told at
        // 1.
        RegRedDotAction(GuildRedDotType._JOIN_REQUEST, true, Tell);
        var request = GuildTables.Create();
        request.guild_join_approval_request_list.Add(Member(8, eGuildMemberAuthority.None, "Cid"));
        request.guild_join_approval_request_list[0].eflag = eDirtyFlag.INSERT;
        UpdateGuildTables(request, eGuildUpdateType.JoinRequest);
        Assert.Equal((true, 1), (IsRedDot(GuildRedDotType._JOIN_REQUEST), told));
        // Looking does not put this dot out, because the request still waits. Only the DELETE row
        // below does.
        RemoveRedDot(GuildRedDotType._JOIN_REQUEST);
        Assert.True(IsGuildRedDotList);

        request.guild_join_approval_request_list[0].eflag = eDirtyFlag.DELETE;
        UpdateGuildTables(request, eGuildUpdateType.None);
        Assert.False(IsGuildRedDotList);

        void Tell() => told++;
    }

    [Fact]
    public void An_invitation_lights_a_dot_until_it_is_declined()
    {
        InitGuildInfo(GuildInfo.Create(), eGuildUpdateType.None);
        var invitation = GuildInfo.Create();
        invitation.guild_invited_list.Add(new t_guild_invited { character_uid = Me, guild_uid = 1, eflag = eDirtyFlag.INSERT });
        UpdateGuildInfo(invitation, eGuildUpdateType.InviteRequest);
        Assert.True(IsRedDot(GuildRedDotType._INVATE_REQUEST));
        invitation.guild_invited_list[0].eflag = eDirtyFlag.DELETE;
        UpdateGuildInfo(invitation, eGuildUpdateType.None);
        Assert.False(IsGuildRedDotList);
    }

    [Fact]
    public void A_new_guild_is_pointed_at_until_the_player_has_seen_it()
    {
        InitGuildTables(Tables((Me, eGuildMemberAuthority.None, "Ann")), eGuildUpdateType.JoinApproval);
        Assert.True(IsRedDot(GuildRedDotType._JOIN));
        RemoveRedDot(GuildRedDotType._JOIN);
        // Having seen the guild is kept in the preferences per character, here under "_JOIN7",
        // which is why the second approval lights nothing.
        Assert.Equal(1, Preferences.GetInt($"_JOIN{Me}"));
        InitGuildTables(Tables((Me, eGuildMemberAuthority.None, "Ann")), eGuildUpdateType.JoinApproval);
        Assert.False(IsRedDot(GuildRedDotType._JOIN));
    }

    [Fact]
    public void Who_has_left_a_guild_before_he_saw_it_is_not_pointed_at_it()
    {
        InitGuildTables(Tables((Me, eGuildMemberAuthority.None, "Ann")), eGuildUpdateType.JoinApproval);
        var left = GuildTables.Create();
        // No guild_uid is set here, so this update takes the player out of his guild. The dot goes
        // too, but nothing is kept as seen, and the next approval lights it again.
        left.info.eflag = eDirtyFlag.UPDATE;
        UpdateGuildTables(left, eGuildUpdateType.None);
        Assert.Equal((false, false), (HasGuild(), IsGuildRedDotList));
        InitGuildTables(Tables((Me, eGuildMemberAuthority.None, "Ann")), eGuildUpdateType.JoinApproval);
        Assert.True(IsGuildRedDotList);
    }

    [Fact]
    public void An_emblem_is_a_mark_and_a_colour()
    {
        var emblem = MakeGuildEmblemId(3, 5);
        // The pattern lies in the upper 16 bits and the colour in the lower: 3 * 65536 + 5 =
        // 196613.
        Assert.Equal((196613, (short)3, (short)5), (emblem, GetEmblemPatternId(emblem), GetEmblemColorPatternId(emblem)));
    }

    private static GuildTables Tables(params (ulong Uid, eGuildMemberAuthority Rank, string Name)[] members)
    {
        var tables = GuildTables.Create();
        tables.info.guild_uid = 1;
        tables.guild_member_list.AddRange(members.Select(static member => Member(member.Uid, member.Rank, member.Name)));
        return tables;
    }

    private static t_guild_member Member(ulong uid, eGuildMemberAuthority rank, string name) =>
        new() { guild_uid = 1, character_uid = uid, guild_authority = rank, character_name = name };
}
