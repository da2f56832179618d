/*
 * Checks the values that travel inside messages: structures, lists of identifiers, and the
 * identifiers themselves. The tests pin exact bytes, the independence of copies, and the way
 * identifiers compare, hash, print and parse.
 */
using System.Numerics;
using Samples;
using ZozivuVIR;
using ZozivuVIR.StreamExtensions;

namespace Protocol.Tests.Core;

public class ValueTests
{
    [Fact]
    public void A_structure_is_its_fields()
    {
        var writer = new BinaryWriter();
        writer.WriteValue(new Step(new Vector3(1, 2, 3), 0.5f, 7));
        Assert.Equal("0000803F" + "00000040" + "00004040" + "0000003F" + "07000000", Convert.ToHexString(writer.Written));
    }

    [Fact]
    public void A_structure_keeps_arrays_of_its_own()
    {
        Step[] steps = [new Step(default, 1, 2)];
        var route = new Route(true, 5, "a", steps, null!);
        Route copy = default;
        route.CopyTo(ref copy);
        steps[0].id = 9;
        route.steps[0].id = 8;
        // The id is still 2 although both changes above were made after the copy.
        var (isOpen, time, name, own, signals) = copy;
        Assert.Equal((true, 5L, "a", 2, null), (isOpen, time, name, own[0].id.Value, signals));
        copy.Init();
        Assert.Equal((0L, null), (copy.time, copy.steps));
    }

    [Fact]
    public void Lists_of_identifiers_are_absent_only_when_null()
    {
        // Null is one zero byte; an empty list is 01 and a count of zero, so a reader can tell
        // them apart.
        Assert.Equal("00", Hex(null));
        Assert.Equal("0100000000", Hex([]));
        Assert.Equal("01010000000700000000000000", Hex([7]));

        static string Hex(List<CharacterUid>? uids)
        {
            var writer = new BinaryWriter();
            writer.WriteList(uids);
            return Convert.ToHexString(writer.Written);
        }
    }

    [Fact]
    public void Identifiers_compare_hash_and_print_as_their_number()
    {
        // Bit 63 would make a signed number negative, so this holds only for an unsigned
        // comparison.
        Assert.True(new CharacterUid(1UL << 63).CompareTo(1) > 0);
        Assert.True(new EventId(-1).CompareTo(0) < 0);
        // The hash is the two 32-bit halves combined by exclusive or: 7 ^ 7 = 0, 0xFFFFFFFF ^ 0 =
        // -1, and 0 ^ 5 = 5.
        Assert.Equal([0, -1, 5], new ulong[] { 0x0000000700000007, 0xFFFFFFFF00000000, 5 }.Select(value => default(CharacterUidEqualityComparer).GetHashCode(value)));
        Assert.Equal((-7, "-7"), (default(NetworkSceneIdEqualityComparer).GetHashCode(-7), new NetworkSceneId(-7).ToString()));
        Assert.Equal("18446744073709551615", new CharacterUid(ulong.MaxValue).ToString());
    }

    /// <summary>
    /// Blanks around the number are allowed. The last text is one more than ulong.MaxValue and
    /// fails, and each failure leaves the identifier at 0.
    /// </summary>
    [Theory]
    [InlineData(" 42 ", true, 42)]
    [InlineData("4x", false, 0)]
    [InlineData("", false, 0)]
    [InlineData(null, false, 0)]
    [InlineData("18446744073709551616", false, 0)]
    public void Identifiers_parse_their_number(string? text, bool isNumber, ulong value)
    {
        Assert.Equal(isNumber, CharacterUid.TryParse(text, out var uid));
        Assert.Equal(value, uid.Value);
    }
}
