using TBL.UserRandomNickName;

namespace Game;

/// <summary>Proposes names for new characters.</summary>
public static class RandomNickName
{
    private const int Patterns = 8;

    /// <summary>A name put together by chance; what the table lacks is left out.</summary>
    public static string Compose()
    {
        var name = Pick(TBL.UserRandomNickName.Main.Array_)?.Text;
        return name + Dice.Range(0, Patterns) switch
        {
            0 => Pick(SuffixMale.Array_)?.Text,
            1 => Pick(SuffixFemale.Array_)?.Text,
            2 => Pick(SubSuffixMale.Array_)?.Text,
            3 => Pick(SubSuffixFemale.Array_)?.Text,
            4 => Pick(SuffixMale.Array_)?.Text + Pick(SubSuffixFemale.Array_)?.Text,
            5 => Pick(SubSuffixFemale.Array_)?.Text + Pick(SuffixMale.Array_)?.Text,
            6 => Pick(SuffixMale.Array_)?.Text + Pick(SuffixMale.Array_)?.Text,
            _ => Pick(SubSuffixFemale.Array_)?.Text + Pick(SubSuffixFemale.Array_)?.Text,
        };
    }

    private static T? Pick<T>(T[] rows) where T : class => rows.Length == 0 ? null : rows[Dice.Range(0, rows.Length)];
}
