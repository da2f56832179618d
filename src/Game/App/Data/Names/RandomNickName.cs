using TBL.UserRandomNickName;

namespace Game;

/// <summary>Proposes names for new characters.</summary>
public static class RandomNickName
{
    private const int Longest = 8;
    private const int Attempts = 100;

    /// <summary>So many attempts take one ending; later ones try all patterns.</summary>
    private const int PlainAttempts = 20;

    private static readonly TimeSpan s_pause = TimeSpan.FromSeconds(0.1);

    private static readonly Func<string?>[] s_endings =
    [
        static () => Pick(SuffixMale.Array_)?.Text,
        static () => Pick(SuffixFemale.Array_)?.Text,
        static () => Pick(SubSuffixMale.Array_)?.Text,
        static () => Pick(SubSuffixFemale.Array_)?.Text,
        static () => Pick(SuffixMale.Array_)?.Text + Pick(SubSuffixFemale.Array_)?.Text,
        static () => Pick(SubSuffixFemale.Array_)?.Text + Pick(SuffixMale.Array_)?.Text,
        static () => Pick(SuffixMale.Array_)?.Text + Pick(SuffixMale.Array_)?.Text,
        static () => Pick(SubSuffixFemale.Array_)?.Text + Pick(SubSuffixFemale.Array_)?.Text,
    ];

    /// <summary>A name put together by chance; what the table lacks is left out.</summary>
    public static string Compose() => Compose(Dice.Range(0, s_endings.Length));

    /// <summary>A name that the lobby knows to be free; empty when chance found none.</summary>
    public static async Task<string> FindFree()
    {
        for (var i = 0; i < Attempts; i++)
        {
            var name = Compose(i < PlainAttempts ? Dice.Range(0, 2) : 2 + i % (s_endings.Length - 2));
            if (name.Length > Longest) continue;
            if (Global.NetworkDevice.GetOutGameServerPrx().Value is null) break;
            if (await Requests.AskLobby(lobby => lobby.FindCharacterNameAsync(name), quiet: true, refused: static _ => true)) return name;
            await Task.Delay(s_pause);
        }
        return "";
    }

    private static string Compose(int pattern) => Pick(TBL.UserRandomNickName.Main.Array_)?.Text + s_endings[pattern]();

    private static T? Pick<T>(T[] rows) where T : class => rows.Length == 0 ? null : rows[Dice.Range(0, rows.Length)];
}
