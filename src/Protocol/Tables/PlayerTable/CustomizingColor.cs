namespace TBL.PlayerTable;

/// <summary>Colours of skin and hair to choose from.</summary>
[Sheet]
public sealed partial class CustomizingColor
{
    [Key] public readonly int index;
    /// <summary>Class the colour belongs to.</summary>
    public readonly eCharacterClassType ClassType;
    public readonly eCharacterCustomizingColorType ColorType;
    /// <summary>The colour as six hexadecimal digits, red, green and blue, without a leading sign.</summary>
    public readonly string MaskingColor;
}
