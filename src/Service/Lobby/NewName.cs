using System.Text.RegularExpressions;
using TBL.BannedWords;
using TBL.UserRandomNickName;

namespace Service;

/// <summary>Judges the names that players want, and makes some up.</summary>
internal static partial class NewName
{
    private const int Longest = 16, Attempts = 50;

    /// <summary>The message that the client shows for the words that it refuses itself.</summary>
    private const eSERVER_ERROR NotAllowed = (eSERVER_ERROR)5400100;

    private static readonly string[] s_begins = ["Ar", "Bel", "Cor", "Dar", "El", "Fen", "Gal", "Hol", "Is", "Kal"];
    private static readonly string[] s_ends = ["wen", "dor", "mir", "ric", "na", "las", "thor", "lia", "van", "ra"];

    /// <summary>SUCCESS when a character may have the name.</summary>
    /// <param name="owner">Who has another one so far. He may also change only its capitals.</param>
    public static eSERVER_ERROR Judge(string name, Accounts accounts, Character? owner = null) =>
        name.Length == 0 ? eSERVER_ERROR.STRING_IS_EMPTY
        : name.Length > Longest ? eSERVER_ERROR.NICKNAME_IS_TOO_LONG
        : !IsProper(name) ? NotAllowed
        : IsTaken(name, accounts) && (owner == null || name == owner.Name || accounts.FindCharacter(name) != owner) ? eSERVER_ERROR.ALREADY_CREATED_CHARACTER
        : eSERVER_ERROR.SUCCESS;

    /// <summary>Also by those whom nobody plays.</summary>
    public static bool IsTaken(string name, Accounts accounts) => accounts.FindCharacter(name) != null || People.IsOne(name);

    /// <summary>A name that others can read, and that does not offend them.</summary>
    public static bool IsProper(string name) => name.Length > 0 && IsLegible(name) && !ClaimsToBeStaff().IsMatch(name) && !IsBanned(name);

    public static bool IsBanned(string text) => Array.Exists(regex.Array_, banned => IsIn(text, banned.text));

    public static IEnumerable<string> Suggest()
    {
        string[] begins = Main.Array_.Length > 0 ? [.. Main.Array_.Select(row => row.Text)] : s_begins;
        string[] ends = SuffixMale.Array_.Length > 0 ? [.. SuffixMale.Array_.Select(row => row.Text)] : s_ends;
        for (var i = 0; i < Attempts; i++) yield return begins[Random.Shared.Next(begins.Length)] + ends[Random.Shared.Next(ends.Length)];
    }

    /// <summary>
    /// Only what the table allows, and single blanks between: nothing that cannot be seen, turns the text round or looks like another letter.
    /// </summary>
    private static bool IsLegible(string name)
    {
        if (name.Contains("  ")) return false;
        var permits = Array.FindAll(RegexPermit.Array_, permit => permit.IsUseName);
        return name.All(letter => letter == ' ' || (permits.Length == 0
            ? char.IsAsciiLetterOrDigit(letter) : Array.Exists(permits, permit => IsIn(letter.ToString(), permit.RegexPattern))));
    }

    private static bool IsIn(string text, string pattern) => Regex.IsMatch(text, pattern, RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);

    /// <summary>Letters that only happen to stand side by side, as in "Sigmund" or "Gmork", claim nothing.</summary>
    [GeneratedRegex("^[Gg][Mm](?![a-z])|(?<![A-Z])GM$|(?i:admin|moderator|운영자|관리자)", RegexOptions.CultureInvariant)]
    private static partial Regex ClaimsToBeStaff();
}
