/*
 * Looks up a grade's row and resolves its text; an unknown grade gives "".
 */
using TBL.ClientOnlyTable;
using UIExtension;

namespace Const;

/// <summary>The names of item grades.</summary>
public static class ItemGradeText
{
    public static string GetGradeText(int grade) => ItemGrade.Map_.TryGetValue(grade, out var row) ? TextExtension.GetText(row.GradeText) : "";
}
