/*
 * Numbers the kinds of map icon; each value serves as an index into _iconParents, so renumbering
 * must keep both in step, and None has no parent there.
 */
namespace Game;

public sealed partial class UIMinimap
{
    /// <summary>What an icon stands for.</summary>
    public enum IconType
    {
        None = -1,
        Prop = 0,
        NPC = 1,
        Monster = 2,
        OtherPC = 3,
        PartyPC = 4,
        PC = 5,
        AirPlane = 6,
        OurGuildElite = 7,
        EnemyGuildElite = 8,
        OurGuildMineWarPlayer = 9,
        EnemyGuildMineWarPlayer = 10,
        OurTeamSpawnPos = 11,
        EnemyTeamSpawnPos = 12,
        NeutralPC = 13,
        GuardianRunner = 14,
        Max = 15,
    }
}
