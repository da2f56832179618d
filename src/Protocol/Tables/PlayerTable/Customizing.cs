namespace TBL.PlayerTable;

/// <summary>Heads and hair to choose from.</summary>
[Sheet]
public sealed partial class Customizing
{
    [Key] public readonly int index;
    /// <summary>Class the part belongs to.</summary>
    public readonly eCharacterClassType ClassType;
    public readonly eCharacterCustomizingPartType PartType;
    /// <summary>Name of the part slot the part is attached to.</summary>
    public readonly string PartName;
    public readonly short PartIndex;
    /// <summary>Resource path of the part model.</summary>
    public readonly string Part;
    /// <summary>Sprite name of the part in the customising list.</summary>
    public readonly string IconName;
}
