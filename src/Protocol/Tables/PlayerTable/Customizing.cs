namespace TBL.PlayerTable;

/// <summary>Heads and hair to choose from.</summary>
[Sheet]
public sealed partial class Customizing
{
    [Key] public readonly int index;
    public readonly eCharacterClassType ClassType;
    public readonly eCharacterCustomizingPartType PartType;
    public readonly string PartName;
    public readonly short PartIndex;
    public readonly string Part;
    public readonly string IconName;
}
