using System.Buffers.Binary;
using System.Globalization;

namespace Extensions;

/// <summary>Numbers drawn from unique identifiers, apart from the game's dice.</summary>
public static class GuidExtension
{
    /// <param name="guid">An empty identifier stands for a new one.</param>
    /// <param name="except">Numbers that are taken.</param>
    public static long ToLong(this Guid guid, IEnumerable<long>? except = null) => Draw(guid, long.MaxValue, except);

    /// <inheritdoc cref="ToLong"/>
    public static int ToInt(this Guid guid, IEnumerable<int>? except = null) => (int)Draw(guid, int.MaxValue, except?.Select(value => (long)value));

    /// <inheritdoc cref="ToLong"/>
    public static short ToShort(this Guid guid, IEnumerable<short>? except = null) =>
        (short)Draw(guid, short.MaxValue, except?.Select(value => (long)value));

    /// <summary>Any place of a list that is not empty.</summary>
    public static int RandomIndex<T>(this IReadOnlyList<T> list) => Guid.NewGuid().ToInt() % list.Count;

    public static T RandomValue<T>(this IReadOnlyList<T> list) => list[list.RandomIndex()];

    public static string ToNormalString(this DateTime time) => time.ToString("yyyy-MM-dd HH:mm:ss.fffff", CultureInfo.InvariantCulture);

    private static long Draw(Guid guid, long end, IEnumerable<long>? except)
    {
        if (guid == Guid.Empty) guid = Guid.NewGuid();
        Span<byte> bytes = stackalloc byte[16];
        while (true)
        {
            guid.TryWriteBytes(bytes);
            var value = (long)((UInt128)Int128.Abs(BinaryPrimitives.ReadInt64LittleEndian(bytes)) % (UInt128)end);
            if (except?.Contains(value) != true) return value;
            guid = Guid.NewGuid();
        }
    }
}
