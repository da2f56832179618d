using System.Text.RegularExpressions;
using TBL.BannedWords;

namespace Game;

/// <summary>Keeps what players write for others decent: names are refused, chat lines cleaned.</summary>
public static class BannedWordsUtil
{
    private const string MATCH_SPECIAL_CHAR_EVA_STRING = "*";
    private const string MATCH_CHAT_EVA_STRING = "***";

    private static Regex[] s_bannRegex = [];
    private static RegexPermitEx[] s_bannRegexPermitEx = [];

    /// <summary>What a text is for.</summary>
    public enum PermitType
    {
        _CHAT = 0,
        _NAME = 1,
    }

    /// <summary>Takes the expressions of the table. Without any, no name could ever be chosen, so that is a failure.</summary>
    public static bool Init()
    {
        if (RegexPermit.Array_.Length + regex.Array_.Length == 0) throw new InvalidDataException("There are no banned words.");
        s_bannRegex = Array.ConvertAll(regex.Array_, row => new Regex(row.text, RegexOptions.IgnoreCase));
        s_bannRegexPermitEx = Array.ConvertAll(RegexPermit.Array_, row => new RegexPermitEx(row));
        return true;
    }

    public static bool IsMatchBann(string text) => Array.Exists(s_bannRegex, banned => banned.IsMatch(text));

    public static string ReplaceBann(string text) =>
        s_bannRegex.Aggregate(text, (cleaned, banned) => banned.Replace(cleaned, MATCH_CHAT_EVA_STRING));

    /// <summary>True when the text holds a character that is not allowed.</summary>
    public static bool IsMatchPermit(PermitType permitType, string text)
    {
        for (var i = 0; i < text.Length; i++)
            if (!IsPermitted(permitType, text.AsSpan(i, 1))) return true;
        return false;
    }

    public static string ReplacePermit(PermitType permitType, string text) =>
        s_bannRegexPermitEx.Where(permit => !Allows(permit, permitType))
            .Aggregate(text, (cleaned, barred) => barred.Replace(cleaned, MATCH_SPECIAL_CHAR_EVA_STRING));

    private static bool IsPermitted(PermitType permitType, ReadOnlySpan<char> character)
    {
        var isKnown = false;
        foreach (var permit in s_bannRegexPermitEx)
        {
            if (!permit.IsMatch(character)) continue;
            if (!Allows(permit, permitType)) return false;
            isKnown = true;
        }
        return isKnown;
    }

    private static bool Allows(RegexPermitEx permit, PermitType permitType) =>
        permitType == PermitType._NAME ? permit.IsUseName : permit.IsUseChat;
}
