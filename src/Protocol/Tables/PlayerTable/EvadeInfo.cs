namespace TBL.PlayerTable;

/// <summary>Evade points of a class.</summary>
[Sheet]
public sealed partial class EvadeInfo
{
    [Key] public readonly eCharacterClassType ClassType;
    public readonly int UseEvadePoint; // evade points one dodge uses (set on the character's stats with each level update)
    public readonly int MaxEvadePoint; // base value of the stat Evade_Point_Max
}
