/*
 * Draws the next press from a seeded random source. The rest and the kind are drawn first, then
 * what the press is aimed at, which for clicks, drags and the wheel comes from what can be seen at
 * that moment. A count of earlier choices steers it towards things hardly tried.
 */
namespace Game.Tests.Wandering;

/// <summary>Chooses what to press next.</summary>
internal sealed class Whim(int seed)
{
    /// <summary>A sixth of a second, after which one hardly knows yet what the last press has done.</summary>
    public const int ShortestRest = 10;

    /// <summary>
    /// An entry listed twice is there to be drawn twice as often. After the shortest rest, the
    /// player does not wait for answers before the next press.
    /// </summary>
    private static readonly int[] s_rests = [ShortestRest, ShortestRest, 20, 30, 30, 60, 90];

    private static readonly Key[] s_keys =
    [
        Key.Q, Key.M, Key.O, Key.C, Key.B, Key.K, Key.Z, Key.V, Key.F, Key.G, Key.H, Key.T, Key.E, Key.R, Key.X, Key.Y, Key.P, Key.U, Key.N, Key.Tab, Key.Space, Key.Return,
        Key.Escape, Key.Digit1, Key.Digit2, Key.Digit3, Key.Digit4, Key.Digit6, Key.LeftShift,
    ];

    private static readonly Key[] s_ways = [Key.W, Key.A, Key.S, Key.D, Key.Space];

    private readonly Random _dice = new(seed);
    private readonly Dictionary<string, int> _clicked = [];

    public Press Next()
    {
        var rest = Lot.Any<int>(_dice, s_rests);
        // Of a hundred numbers, 0 to 69 go to something seen: 50 to clicks, 12 to double clicks, 4
        // to drags and 4 to the wheel.
        var kind = _dice.Next(100);
        if (kind >= 97) return new Press(PressKind.Meanwhile, Lot.Any<string>(_dice, [.. Happenings.All.Keys]), rest);
        if (kind >= 94) return new Press(PressKind.Shop, "-", rest);
        if (kind >= 88) return new Press(PressKind.Hold, $"{Lot.Any<Key>(_dice, s_ways)}", rest);
        if (kind >= 72) return new Press(PressKind.Key, $"{Lot.Any<Key>(_dice, s_keys)}", rest);
        if (kind >= 70) return new Press(PressKind.Type, Lot.Any<string>(_dice, ["lamp", "7", "Hero b"]), rest);
        var seen = Eyes.Look().Keys.ToArray();
        // With nothing to aim at, Escape is pressed instead, as ChooseRare needs at least one
        // name.
        if (seen.Length == 0) return new Press(PressKind.Key, $"{Key.Escape}", rest);
        var name = ChooseRare(seen);
        return new Press(kind switch { < 50 => PressKind.Click, < 62 => PressKind.Twice, < 66 => PressKind.Drag, _ => PressKind.Wheel }, name, rest);
    }

    /// <summary>What he has hardly pressed yet, sooner than what he knows.</summary>
    private string ChooseRare(string[] names)
    {
        // The weight falls with the square of the count: 1 for a kind never chosen, 1/4 after one
        // choice, 1/16 after three. Names of one kind share their count.
        var weights = Array.ConvertAll(names, name => Math.Pow(1 + _clicked.GetValueOrDefault(Eyes.KindOf(name)), -2));
        var at = _dice.NextDouble() * weights.Sum();
        // The last name stands in case rounding leaves a remainder above zero after all weights.
        var chosen = names[^1];
        for (var i = 0; i < names.Length; i++)
        {
            if ((at -= weights[i]) > 0) continue;
            chosen = names[i];
            break;
        }
        _clicked[Eyes.KindOf(chosen)] = _clicked.GetValueOrDefault(Eyes.KindOf(chosen)) + 1;
        return chosen;
    }
}
