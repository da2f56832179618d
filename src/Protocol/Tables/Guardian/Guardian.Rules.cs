using Maths;

namespace TBL.Guardian;

public sealed partial class Guardian
{
    private const int HexDigits = 6;

    private static readonly Derived<int, Guardian?> s_groups =
        new(() => Array_, group => Array.Find(Array_, row => row.GroupID == group) ?? Map_.GetValueOrDefault(group));

    public Grade? tblGrade => field ??= Grade.Find(GuardianGrade);

    /// <summary>The colour of the guardian's name, white when its grade has none.</summary>
    public Color NameColor => tblGrade?.NameFontColor.Trim() is { Length: >= HexDigits } digits
        && Color.TryParse(digits.AsSpan(0, HexDigits), out var color) ? color : Color.White;

    public string IconBgResourcePath => tblGrade?.ColorResourcePath ?? "";
    public string FrameColorResourcePath => tblGrade?.FrameColorResourcePath ?? "";

    /// <summary>The guardian of a group at a grade, at least the lowest.</summary>
    public static Guardian? FindGuardian(int groupId, int grade) => Map_.GetValueOrDefault(groupId + Math.Max(grade, 1));

    /// <summary>The first guardian of a group, which stands for it where only the group is known. Lists may also name one guardian.</summary>
    public static Guardian? FindGroup(int groupId) => groupId > 0 ? s_groups[groupId] : null;
}
