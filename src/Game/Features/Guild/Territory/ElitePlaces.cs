using DB.game.guild;
using MultiGame;

namespace Game;

/// <summary>Where the guild's elites stand, and the lists with which the servers are asked to change that.</summary>
internal static class ElitePlaces
{
    private const int InHall = 53300180, AttacksMine = 53300190, DefendsMine = 53300200;

    /// <summary>By place; below 1 where nobody stands.</summary>
    public static short[] Hall => ListOf(GuildManager.Tables?.guild_agit_elite_position_info);

    public static short[] Attack => ListOf(GuildManager.Tables?.guild_mine_attack_elite_position_info);

    public static short[] Defence => ListOf(GuildManager.Tables?.guild_mine_defense_elite_position_info);

    public static short[] Mine(bool isAttack) => isAttack ? Attack : Defence;

    /// <summary>The text for where an elite stands; 0 when it stands nowhere.</summary>
    public static int TextOf(int elite) =>
        Holds(Hall, elite) ? InHall : Holds(Attack, elite) ? AttacksMine : Holds(Defence, elite) ? DefendsMine : 0;

    public static bool Holds(short[] places, int elite) => Array.IndexOf(places, (short)elite) >= 0;

    /// <summary>The whole guildhall, with somebody else in some of its places.</summary>
    public static List<GuildElitePositionInfo> HallWith(Func<int, short, int> whoStands) =>
        [.. Hall.Select((elite, place) => new GuildElitePositionInfo { EliteID = whoStands(place, elite), Index = place + 1 })];

    /// <summary>0 empties the place.</summary>
    public static List<GuildElitePositionInfo> MineWith(int elite) => [new GuildElitePositionInfo { EliteID = elite, Index = 1 }];

    private static short[] ListOf(t_guild_elite_position? places) => places?.elite_position_list ?? [];
}
