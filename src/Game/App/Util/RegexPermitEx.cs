using System.Text.RegularExpressions;
using TBL.BannedWords;

namespace Game;

/// <summary>An expression of the banned-word table, ready to match, with what it is for.</summary>
public sealed class RegexPermitEx(RegexPermit row) : Regex(row.RegexPattern, RegexOptions.IgnoreCase)
{
    public bool IsUseName { get; } = row.IsUseName;

    public bool IsUseChat { get; } = row.IsUseChat;
}
