using ZozivuVIR;
using ZozivuVIR.StreamExtensions;

namespace Protocol.Tests.Core;

/// <summary>Sends values through the codec and back.</summary>
internal static class Wire
{
    public static byte[] Bytes(Class value)
    {
        var writer = new BinaryWriter();
        value.Write(writer);
        return writer.Written.ToArray();
    }

    public static string Hex(Class value) => Convert.ToHexString(Bytes(value));

    /// <summary>What a reader that expects a <typeparamref name="T"/> makes of the value.</summary>
    public static T Send<T>(T value, T? into = null) where T : Class
    {
        var writer = new BinaryWriter();
        writer.WriteObject(value);
        var reader = new BinaryReader(writer.Written.ToArray());
        reader.ReadObject(ref into);
        Assert.Equal(0, reader.Remaining);
        return into!;
    }
}
