namespace TBL.PlayerTable;

/// <summary>Evade points of a class.</summary>
[Sheet]
public sealed partial class EvadeInfo
{
    [Key] public readonly eCharacterClassType ClassType;
    public readonly int UseEvadePoint;
    public readonly int MaxEvadePoint;
}
