namespace TBL.PlayerTable;

/// <summary>Colours of skin and hair to choose from.</summary>
[Sheet]
public sealed partial class CustomizingColor
{
    [Key] public readonly int index;
    public readonly eCharacterClassType ClassType; // class the colour belongs to
    public readonly eCharacterCustomizingColorType ColorType;
    public readonly string MaskingColor; // the colour as six hexadecimal digits, red, green and blue, without a leading sign
}
