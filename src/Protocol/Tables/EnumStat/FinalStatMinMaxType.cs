/*
 * Holds a minimum and maximum per final stat for players and for normal, elite and boss monsters,
 * so choosing a pair takes both the stat and the kind of unit.
 */
namespace TBL.EnumStat;

/// <summary>Bounds of a final stat for players and monsters.</summary>
[Sheet]
public sealed partial class FinalStatMinMaxType
{
    [Key] public readonly eFinalStatValueType Type;
    public readonly float PlayerMin;
    public readonly float PlayerMax;
    public readonly float MonsterNormalMin;
    public readonly float MonsterNormalMax;
    public readonly float MonsterEliteMin;
    public readonly float MonsterEliteMax;
    public readonly float MonsterBossMin;
    public readonly float MonsterBossMax;
}
