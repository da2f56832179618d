namespace TBL.ClientOnlyTable;

/// <summary>Name, colour and background of an item grade.</summary>
[Sheet]
public sealed partial class ItemGrade
{
    [Key] public readonly int ID;
    public readonly int GradeText; // word id of the grade's name
    public readonly string TextColor; // text colour as six hex digits RRGGBB
    public readonly string ItemBGImage; // sprite name of the item-icon background
}
