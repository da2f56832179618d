using System.Globalization;
using UIExtension;

namespace Game;

/// <summary>The numbers on slots. Each is written once, since long lists fill their slots while they scroll.</summary>
internal sealed class SlotTexts
{
    /// <summary>A number alone.</summary>
    public const int Count = 0;

    private readonly Dictionary<(int Text, int Number), string> _written = [];

    /// <param name="text">The text around the number.</param>
    public static string Write(int text, int number)
    {
        var known = InPlay.Of<SlotTexts>()._written;
        if (!known.TryGetValue((text, number), out var written))
            known[(text, number)] = written = text == Count ? number.ToString("n0", CultureInfo.InvariantCulture) : TextExtension.GetText(text, number);
        return written;
    }
}
