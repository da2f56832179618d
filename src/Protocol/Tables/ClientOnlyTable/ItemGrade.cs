namespace TBL.ClientOnlyTable;

/// <summary>Name, colour and background of an item grade.</summary>
[Sheet]
public sealed partial class ItemGrade
{
    [Key] public readonly int ID;
    public readonly int GradeText;
    public readonly string TextColor;
    public readonly string ItemBGImage;
}
