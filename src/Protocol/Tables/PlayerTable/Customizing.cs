namespace TBL.PlayerTable;

/// <summary>Heads and hair to choose from.</summary>
[Sheet]
public sealed partial class Customizing
{
    [Key] public readonly int index;
    public readonly eCharacterClassType ClassType; // class the part belongs to
    public readonly eCharacterCustomizingPartType PartType;
    public readonly string PartName; // name of the part slot the part is attached to
    public readonly short PartIndex;
    public readonly string Part; // resource path of the part model
    public readonly string IconName; // sprite name of the part in the customising list
}
