using TBL.UserRandomNickName;

namespace Service;

/// <summary>Judges the names that players want, and makes some up.</summary>
internal static class NewName
{
    private const int Longest = 16, Attempts = 50;

    private static readonly string[] s_begins = ["Ar", "Bel", "Cor", "Dar", "El", "Fen", "Gal", "Hol", "Is", "Kal"];
    private static readonly string[] s_ends = ["wen", "dor", "mir", "ric", "na", "las", "thor", "lia", "van", "ra"];

    /// <summary>SUCCESS when a character may have the name.</summary>
    public static eSERVER_ERROR Judge(string name, Accounts accounts) =>
        name.Length is 0 or > Longest || name.Any(char.IsControl) ? eSERVER_ERROR.STRING_IS_EMPTY
        : accounts.FindCharacter(name) != null ? eSERVER_ERROR.ALREADY_CREATED_CHARACTER
        : eSERVER_ERROR.SUCCESS;

    public static IEnumerable<string> Suggest()
    {
        string[] begins = Main.Array_.Length > 0 ? [.. Main.Array_.Select(row => row.Text)] : s_begins;
        string[] ends = SuffixMale.Array_.Length > 0 ? [.. SuffixMale.Array_.Select(row => row.Text)] : s_ends;
        for (var i = 0; i < Attempts; i++) yield return begins[Random.Shared.Next(begins.Length)] + ends[Random.Shared.Next(ends.Length)];
    }
}
