/*
 * Checks small helpers for numbers, flags, identifiers, texts, rectangles and colours. Nearly all
 * of them turn one value into another, so the class has no shared state. The rectangle and colour
 * tests open a host of their own for as long as they run.
 */
using System.Numerics;
using Engine.UI;

namespace Game.Tests.App;

public class ValueTests
{
    /// <summary>
    /// Cutting goes towards zero: -1.25 becomes -1.2, where rounding down would give -1.3. As a
    /// float 0.7 lies slightly below 0.7 and still must not drop to 0.6.
    /// </summary>
    [Theory]
    [InlineData(0.7f, 0.7f, 0.7f)]
    [InlineData(-1.25f, -1.2f, -1.25f)]
    [InlineData(2.999f, 2.9f, 2.99f)]
    public void Shown_numbers_are_cut_not_rounded(float value, float one, float two) =>
        Assert.Equal((one, two), (MathEx.TruncateF1(value), MathEx.TruncateF2(value)));

    /// <summary>
    /// A number beyond one end lands on the other end, however far it went: -1 gives 5, not 4 as
    /// counting round would.
    /// </summary>
    [Theory]
    [InlineData(-1, 1, 5, 5)]
    [InlineData(6, 1, 5, 1)]
    [InlineData(3, 1, 5, 3)]
    public void Page_numbers_go_round(int value, int min, int max, int page) => Assert.Equal(page, MathEx.Repeat(value, min, max));

    [Fact]
    public void Flags_are_taken_once()
    {
        DirtyFlag flags = 0b100;
        // Zero asks for no bit, so it counts as present.
        Assert.True(flags.Has(0));
        // Bit 0 is missing, so the answer is false, yet bit 2 is taken all the same and nothing is
        // left.
        Assert.False(flags.CheckRemove(0b101));
        Assert.False(flags.IsValid());
        flags.All();
        flags.Remove(1);
        Assert.Equal(ulong.MaxValue - 1, (ulong)flags);
        // 33 lies one beyond 32, and 1 << 1 is 2.
        Assert.Equal(2, DirtyFlag.ValueToFlag(33));
    }

    [Fact]
    public void Numbers_of_identifiers_keep_their_range_and_avoid_others()
    {
        // The first eight bytes are the lowest number there is, whose absolute value fits no signed number.
        var lowest = new Guid(0, 0, unchecked((short)0x8000), new byte[8]);
        Assert.Equal((1L, 2, 8), (lowest.ToLong(), lowest.ToInt(), lowest.ToShort()));
        // The list holds numbers already taken; 2 is the usual result for this identifier, so
        // another must be found.
        Assert.NotEqual(2, lowest.ToInt([2]));
        // The identifiers are random, hence a hundred tries. The upper bound leaves out 32767.
        for (var i = 0; i < 100; i++) Assert.InRange(Guid.NewGuid().ToShort(), 0, 32766);
    }

    [Fact]
    public void Texts_become_numbers_and_names()
    {
        Assert.Equal((12, 0, 1.5f), ("12".toInt(), "12a".toInt(), "1.5".toFloat()));
        Assert.Equal(eWearingEquipmentType.Weapon, "weapon".toEnum<eWearingEquipmentType>());
        // Counting stops at the first empty entry, so "c" behind the gap does not count.
        Assert.Equal((2, 2), (new[] { "a", "b", "", "c" }.GetValidLength(), new[] { "a", "b" }.GetValidLength()));
        // 1234567 ticks are 0.1234567 seconds; five digits are kept and the rest is cut, since
        // rounding would end in 6.
        Assert.Equal("2024-01-02 03:04:05.12345", new DateTime(2024, 1, 2, 3, 4, 5).AddTicks(1234567).ToNormalString());
    }

    /// <summary>
    /// Shrinking from 100 to 80 about a middle pivot draws each side in by 10, so the position
    /// moves 10 towards the side that stays. A pivot of 0 already lies on the left side and needs
    /// no move.
    /// </summary>
    [Theory]
    [InlineData(0.5f, RectEdge.Left, -10)]
    [InlineData(0.5f, RectEdge.Right, 10)]
    [InlineData(0, RectEdge.Left, 0)]
    public void A_side_stays_while_the_rectangle_is_resized(float pivot, RectEdge edge, float moved)
    {
        using var host = new Host(new HostSettings());
        var rect = new SceneObject().AddComponent<Rect>();
        rect.Pivot = new Vector2(pivot, 0);
        rect.SizeDelta = new Vector2(100, 50);
        rect.ResizeAfterFixedEdge(edge, 80);
        Assert.Equal((new Vector2(80, 50), new Vector2(moved, 0)), (rect.SizeDelta, rect.AnchoredPosition));
    }

    [Fact]
    public void Colours_become_digits_and_back()
    {
        using var host = new Host(new HostSettings());
        // Half of 255 is 127.5, which is rounded up to 128, written 80.
        Assert.Equal("FF8000", Utility.ColorToHex(new Color(1, 0.5f, 0)));
        Assert.Equal(Color.FromBytes(255, 128, 0), Utility.HexToColor(" FF8000"));
        Assert.Equal(Color.FromBytes(255, 128, 0, 51), Utility.HexToColorWithAlpha("FF800033"));
        foreach (var wrong in (string[])["#FF8000", "FF80", ""]) Assert.Equal(Color.White, Utility.HexToColor(wrong));
    }
}
