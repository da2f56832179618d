using TBL.UserRandomNickName;

namespace Service;

/// <summary>Makes up names for new characters.</summary>
internal static class NewName
{
    private const int Attempts = 50;

    private static readonly string[] s_begins = ["Ar", "Bel", "Cor", "Dar", "El", "Fen", "Gal", "Hol", "Is", "Kal"];
    private static readonly string[] s_ends = ["wen", "dor", "mir", "ric", "na", "las", "thor", "lia", "van", "ra"];

    public static IEnumerable<string> Suggest()
    {
        string[] begins = Main.Array_.Length > 0 ? [.. Main.Array_.Select(row => row.Text)] : s_begins;
        string[] ends = SuffixMale.Array_.Length > 0 ? [.. SuffixMale.Array_.Select(row => row.Text)] : s_ends;
        for (var i = 0; i < Attempts; i++) yield return begins[Random.Shared.Next(begins.Length)] + ends[Random.Shared.Next(ends.Length)];
    }
}
