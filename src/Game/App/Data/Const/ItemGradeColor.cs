using Game;
using TBL.ClientOnlyTable;

namespace Const;

/// <summary>The colours in which items are named.</summary>
public static class ItemGradeColor
{
    /// <summary>White for an unknown grade.</summary>
    public static Color GetGraedColor(int grade) =>
        ItemGrade.Map_.TryGetValue(grade, out var row) ? Utility.HexToColor(row.TextColor) : Color.White;
}
