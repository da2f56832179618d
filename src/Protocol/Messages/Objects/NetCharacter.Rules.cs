/*
 * Decides how one character regards another, and also gives the name to show, the authority check
 * and the jobs that wait for a body. GetKind settles identity first, then works out what the other
 * counts as, and lets SceneHost.Sides pick the rule. The answer is one-sided: a.GetKind(b) can
 * differ from b.GetKind(a). The game has to fill SceneHost beforehand; while Sides is Unknown, the
 * call logs a warning and returns Our.
 */
using TBL;
using TBL.GuildTable;
using TBL.Message_NickName;

namespace MultiGame;

public partial class NetCharacter
{
    /// <summary>The name to show.</summary>
    public string Name => name_index > 0 && NickName.Map_.TryGetValue(name_index, out var nickname) ? nickname.Text : name;

    /// <summary>Whether this client moves the character.</summary>
    public bool IsAuthority => authority_network_scene_id == SceneHost.MyPlayer();

    /// <summary>What waits until the character has a body in the scene; whoever makes the body runs it and clears the list.</summary>
    public List<Action> CreateCharacterJobList { get; } = [];

    private bool IsCreature => type is eObjectType.MONSTER or eObjectType.SUMMON;

    /// <summary>The side of another character as this one sees it in the present scene.</summary>
    public EPlayerKind GetKind(NetCharacter otherCharacter)
    {
        if (otherCharacter == this) return EPlayerKind.Our;

        // A player takes what somebody summoned for what the summoner is.
        var isSummoned = otherCharacter.SummonerType != eObjectType.NONE;
        // A MONSTER summoned by a PLAYER counts as PLAYER when a player looks, but stays MONSTER
        // when a monster looks.
        var kind = type == eObjectType.PLAYER && isSummoned ? otherCharacter.SummonerType : otherCharacter.type;
        switch (SceneHost.Sides)
        {
            case Sides.InTheOpen:
                return InTheOpen(otherCharacter, kind, isSummoned);
            case Sides.OfGuildZone:
                return InGuildZone(otherCharacter, kind);
            case Sides.Peace:
                return EPlayerKind.Neutral;
            case Sides.AgainstMonsters:
                return InDungeon(otherCharacter, kind);
            // Neither type nor team is looked at, so even an NPC is an enemy here.
            case Sides.AllAgainstAll:
                return EPlayerKind.Enemy;
            case Sides.ByTeam:
                return ByTeam(otherCharacter);
            default:
                TableHost.Warn($"Wrong WorldType {SceneHost.WorldType}");
                return EPlayerKind.Our;
        }
    }

    /// <summary>
    /// Compares the other's own team_type, not its summoner's, so a summoned character has to carry
    /// the right team itself.
    /// </summary>
    private EPlayerKind ByTeam(NetCharacter other) => other.team_type == team_type ? EPlayerKind.Our : EPlayerKind.Enemy;

    private EPlayerKind InTheOpen(NetCharacter other, eObjectType kind, bool isSummoned)
    {
        // A player sees a monster as Enemy here, while the monster sees the player as Our.
        if (type != eObjectType.PLAYER) return EPlayerKind.Our;
        switch (kind)
        {
            case eObjectType.MONSTER or eObjectType.SUMMON:
                return EPlayerKind.Enemy;
            case eObjectType.NPC:
                return EPlayerKind.Neutral;
            // Has to stay before the plain PLAYER case, whose cast would throw for anything but a
            // NetPlayer. A player's summon is therefore Neutral even where IsPvp is set.
            case eObjectType.PLAYER when isSummoned || other is not NetPlayer:
                return EPlayerKind.Neutral;
            case eObjectType.PLAYER:
                var guild = SceneHost.Guild();
                // Without the test for 0, two players who both have guild uid 0 would count as
                // guild mates.
                if (guild != 0 && ((NetPlayer)other).guild_info.guild_uid == guild) return EPlayerKind.Our;
                return SceneHost.IsPvp ? EPlayerKind.Enemy : EPlayerKind.Neutral;
            default:
                return EPlayerKind.Our;
        }
    }

    private EPlayerKind InGuildZone(NetCharacter other, eObjectType kind)
    {
        // A zone missing from the table turns everybody else into an enemy.
        if (!GuildZone.Map_.TryGetValue(SceneHost.IngameID, out var zone)) return EPlayerKind.Enemy;
        if (zone.ZoneType == eGuildZoneType.Mine) return ByTeam(other);
        if (zone.ZoneType is not (eGuildZoneType.PvP or eGuildZoneType.Agit)) return EPlayerKind.Neutral;

        // In an Agit zone a player sees another player as Neutral and a monster as Enemy; in a PvP
        // zone both are enemies. A monster sees players as enemies in either.
        var isEnemy = kind switch
        {
            eObjectType.PLAYER => IsCreature || type == eObjectType.PLAYER && zone.ZoneType == eGuildZoneType.PvP,
            eObjectType.MONSTER or eObjectType.SUMMON => type == eObjectType.PLAYER,
            _ => false,
        };
        return isEnemy ? EPlayerKind.Enemy : EPlayerKind.Neutral;
    }

    private EPlayerKind InDungeon(NetCharacter other, eObjectType kind)
    {
        if (IsCreature) return kind == eObjectType.PLAYER ? EPlayerKind.Enemy : EPlayerKind.Our;
        if (type == eObjectType.NPC) return EPlayerKind.Neutral;
        if (type != eObjectType.PLAYER) return EPlayerKind.Our;
        if (kind is eObjectType.MONSTER or eObjectType.SUMMON) return EPlayerKind.Enemy;
        // Tests the real type, not kind: an NPC is Neutral, but a monster that an NPC summoned is
        // Our.
        return other.type == eObjectType.NPC ? EPlayerKind.Neutral : EPlayerKind.Our;
    }
}
