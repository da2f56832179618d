using TBL;
using TBL.Title;

public static class TblTitleExtension
{
    /// <summary>A title's name in its colour, as rich text.</summary>
    public static string GetTitleColorName(this TitleTable? tblTitle) =>
        tblTitle == null ? "" : $"<color=#{tblTitle.TitleColor}>{TableHost.GetText(tblTitle.Title)}</color>";
}
