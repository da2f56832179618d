namespace TBL.ClientOnlyTable;

/// <summary>Name, colour and background of an item grade.</summary>
[Sheet]
public sealed partial class ItemGrade
{
    [Key] public readonly int ID;
    /// <summary>Word id of the grade's name.</summary>
    public readonly int GradeText;
    /// <summary>Text colour as six hex digits RRGGBB.</summary>
    public readonly string TextColor;
    /// <summary>Sprite name of the item-icon background.</summary>
    public readonly string ItemBGImage;
}
