/*
 * Checks how one character sees another (enemy, neutral or own side) and which name a character
 * shows. Each case writes the scene's static state on SceneHost, builds viewer and target through
 * Of, then asks the viewer's GetKind about the target. Guild zone and nickname cases first fill
 * table rows through Rows.Set. Because SceneHost and the rows are shared, the class sits in the
 * "Tables" collection, whose classes xUnit does not run in parallel, and Dispose puts the scene
 * back after each case.
 */
using MultiGame;
using Protocol.Tests.Tables;
using Shared;
using TBL.GuildTable;
using TBL.Message_NickName;

namespace Protocol.Tests.Messages;

[Collection("Tables")]
public sealed class NetCharacterTests : IDisposable
{
    private const eObjectType Player = eObjectType.PLAYER, Monster = eObjectType.MONSTER, Npc = eObjectType.NPC, Prop = eObjectType.PROP,
        Summon = eObjectType.SUMMON, Nobody = eObjectType.NONE;

    /// <summary>
    /// xUnit builds a new instance per case and disposes it afterwards, so a side, zone or guild
    /// set in one case cannot leak into the next.
    /// </summary>
    public void Dispose() => (SceneHost.Sides, SceneHost.IngameID, SceneHost.IsPvp, SceneHost.Guild) = (Sides.Unknown, 0, false, () => default);

    /// <summary>
    /// The summoner column belongs to the other character: a monster's summon is an enemy to a
    /// player in the open, while a monster summoned by a player is only neutral.
    /// </summary>
    [Theory]
    [InlineData(Sides.InTheOpen, Player, Monster, Nobody, EPlayerKind.Enemy)]
    [InlineData(Sides.InTheOpen, Player, Summon, Monster, EPlayerKind.Enemy)]
    [InlineData(Sides.InTheOpen, Player, Monster, Player, EPlayerKind.Neutral)]
    [InlineData(Sides.InTheOpen, Player, Npc, Nobody, EPlayerKind.Neutral)]
    [InlineData(Sides.InTheOpen, Player, Prop, Nobody, EPlayerKind.Our)]
    [InlineData(Sides.InTheOpen, Monster, Player, Nobody, EPlayerKind.Our)]
    [InlineData(Sides.AgainstMonsters, Monster, Player, Nobody, EPlayerKind.Enemy)]
    [InlineData(Sides.AgainstMonsters, Monster, Monster, Nobody, EPlayerKind.Our)]
    [InlineData(Sides.AgainstMonsters, Player, Npc, Nobody, EPlayerKind.Neutral)]
    [InlineData(Sides.AgainstMonsters, Player, Player, Nobody, EPlayerKind.Our)]
    [InlineData(Sides.AgainstMonsters, Npc, Player, Nobody, EPlayerKind.Neutral)]
    [InlineData(Sides.Peace, Player, Monster, Nobody, EPlayerKind.Neutral)]
    [InlineData(Sides.AllAgainstAll, Player, Player, Nobody, EPlayerKind.Enemy)]
    [InlineData(Sides.ByTeam, Player, Player, Nobody, EPlayerKind.Our)]
    [InlineData(Sides.Unknown, Player, Monster, Nobody, EPlayerKind.Our)]
    public void The_sides_decide_who_is_an_enemy(Sides sides, eObjectType viewer, eObjectType other, eObjectType summoner, EPlayerKind kind)
    {
        SceneHost.Sides = sides;
        Assert.Equal(kind, Of(viewer).GetKind(Of(other, summoner)));
    }

    [Theory]
    [InlineData(1, Player, Player, EPlayerKind.Neutral)]
    [InlineData(1, Player, Monster, EPlayerKind.Enemy)]
    [InlineData(1, Monster, Player, EPlayerKind.Enemy)]
    [InlineData(1, Monster, Monster, EPlayerKind.Neutral)]
    [InlineData(2, Player, Player, EPlayerKind.Enemy)]
    [InlineData(2, Npc, Player, EPlayerKind.Neutral)]
    [InlineData(3, Player, Player, EPlayerKind.Our)]
    [InlineData(9, Player, Player, EPlayerKind.Enemy)]
    public void In_a_guild_zone_its_kind_decides(int zone, eObjectType viewer, eObjectType other, EPlayerKind kind)
    {
        // Zone 9 has no row on purpose; players there are still expected to be enemies, as in PvP
        // zone 2.
        Rows.Set<GuildZone>("ID=1 ZoneType=Agit", "ID=2 ZoneType=PvP", "ID=3 ZoneType=Mine");
        (SceneHost.Sides, SceneHost.IngameID) = (Sides.OfGuildZone, zone);
        Assert.Equal(kind, Of(viewer).GetKind(Of(other)));
    }

    [Fact]
    public void Players_fight_strangers_in_open_fields_but_not_their_guild()
    {
        SceneHost.Sides = Sides.InTheOpen;
        // The casts hold because Of builds a NetPlayer for the PLAYER type.
        var (own, stranger, mate) = (Of(Player), (NetPlayer)Of(Player), (NetPlayer)Of(Player));
        (stranger.guild_info.guild_uid, mate.guild_info.guild_uid) = (4, 5);
        Assert.Equal(EPlayerKind.Neutral, own.GetKind(stranger));

        (SceneHost.IsPvp, SceneHost.Guild) = (true, () => 5);
        // The viewer's own guild_uid is left unset; guild 5 comes from SceneHost.Guild, so mate
        // (5) is on its side and stranger (4) is not.
        Assert.Equal((EPlayerKind.Enemy, EPlayerKind.Our, EPlayerKind.Our), (own.GetKind(stranger), own.GetKind(mate), own.GetKind(own)));
    }

    [Fact]
    public void Teams_decide_where_teams_fight()
    {
        SceneHost.Sides = Sides.ByTeam;
        var other = Of(Player);
        // Only the target gets a team. Two players with untouched teams count as the same side,
        // which the ByTeam case above covers.
        other.team_type = eTeamType.Red;
        Assert.Equal(EPlayerKind.Enemy, Of(Player).GetKind(other));
    }

    [Fact]
    public void A_nickname_goes_before_the_name_if_there_is_one()
    {
        Rows.Set<NickName>("ID=7 Text=Swift");
        // Index 0 asks for no nickname and index 8 has no row, so both fall back to name.
        string Name(int index) => new NetCharacter { name = "own", name_index = index }.Name;
        Assert.Equal(("own", "Swift", "own"), (Name(0), Name(7), Name(8)));
    }

    private static NetCharacter Of(eObjectType type, eObjectType summoner = eObjectType.NONE)
    {
        var character = type == eObjectType.PLAYER ? new NetPlayer() : new NetCharacter();
        (character.type, character.SummonerType) = (type, summoner);
        return character;
    }
}
