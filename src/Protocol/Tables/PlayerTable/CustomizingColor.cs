namespace TBL.PlayerTable;

/// <summary>Colours of skin and hair to choose from.</summary>
[Sheet]
public sealed partial class CustomizingColor
{
    [Key] public readonly int index;
    public readonly eCharacterClassType ClassType;
    public readonly eCharacterCustomizingColorType ColorType;
    public readonly string MaskingColor;
}
