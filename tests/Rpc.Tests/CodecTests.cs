using System.Net;
using System.Numerics;
using Maths;
using ZozivuVIR;
using ZozivuVIR.StreamExtensions;

namespace Rpc.Tests;

public class CodecTests
{
    public static TheoryData<string, Action<BinaryWriter>> Forms => new()
    {
        { "01000000", writer => writer.Write(1) },
        { "FEFF", writer => writer.Write((short)-2) },
        { "0000803F", writer => writer.Write(1f) },
        { "03000000616263", writer => "abc".EncryptToStream(writer) },
        { "00000000", writer => ((string?)null).EncryptToStream(writer) },
        { "03000000EFBFBD", writer => "\uD800".EncryptToStream(writer) },
        { "0000803F0000004000004040", writer => writer.Write(new Vector3(1, 2, 3)) },
        { "0000803F00000000000000400000003F", writer => writer.Write(new Color(1, 0, 2, 0.5f)) },
        { "0104000000" + "0A000001" + "901F0000", writer => writer.Write(new IPEndPoint(IPAddress.Parse("10.0.0.1"), 8080)) },
        { "00", writer => writer.Write(new ObjectPrxHelperBase()) },
        { "0A00000000000000", writer => writer.Write(new DateTime(10, DateTimeKind.Local)) },
        { "00", writer => writer.WriteList<int>(null) },
        { "0100000000", writer => writer.WriteList(new List<int>()) },
        { "010200000001000200", writer => writer.WriteList(new List<short> { 1, 2 }) },
        { "00", writer => writer.WriteArray(Array.Empty<byte>()) },
        { "01020000000102", writer => writer.WriteArray(new byte[] { 1, 2 }) },
        { "00", writer => writer.WriteObjects(new List<Shape>()) },
        { "0101000000" + "02000000" + "05000000" + "06000000", writer => writer.WriteObjects(new List<Shape> { new Square { Sides = 5, Width = 6 } }) },
    };

    [Theory]
    [MemberData(nameof(Forms))]
    public void EveryValueHasItsForm(string bytes, Action<BinaryWriter> write) => Assert.Equal(bytes, Convert.ToHexString(Written(write)));

    [Fact]
    public void ListsComeBackInTheListThatIsGiven()
    {
        var reader = new BinaryReader(Written(writer =>
        {
            writer.WriteList(new List<string> { "a", "", "ü" });
            writer.WriteList(new List<DateTime> { new(5), DateTime.MaxValue });
            writer.WriteList(new List<bool> { true, false });
            writer.WriteList<Vector3>(null);
        }));
        List<string>? texts = ["1", "2", "3", "4", "5"];
        var given = texts;
        List<DateTime>? dates = null;
        List<bool>? flags = null;
        List<Vector3>? points = [Vector3.One], none = null;

        reader.ReadList(ref texts);
        reader.ReadList(ref dates);
        reader.ReadList(ref flags);
        reader.ReadList(ref points);

        Assert.Same(given, texts);
        Assert.Equal(["a", "", "ü"], texts);
        Assert.Equal([new(5), DateTime.MaxValue], dates!);
        Assert.Equal([true, false], flags!);
        Assert.Empty(points!);
        Assert.Equal(0, reader.Remaining);

        reader = new BinaryReader([0]);
        reader.ReadList(ref none);
        Assert.Null(none);
    }

    [Fact]
    public void CountsFromOutsideAreHeldAgainstWhatIsThere()
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        byte[] huge = [1, 0xFF, 0xFF, 0xFF, 0x7F, 0, 0];
        Assert.Throws<EndOfStreamException>(() => Read<List<long>>(huge, static (ref BinaryReader reader, ref List<long>? list) => reader.ReadList(ref list)));
        Assert.Throws<EndOfStreamException>(() => Read<byte[]>(huge, static (ref BinaryReader reader, ref byte[]? array) => reader.ReadArray(ref array)));
        Assert.Throws<EndOfStreamException>(() => Read<List<string>>(huge, static (ref BinaryReader reader, ref List<string>? list) => reader.ReadList(ref list)));
        Assert.Throws<EndOfStreamException>(() => Read<List<Shape>>(huge, static (ref BinaryReader reader, ref List<Shape>? list) => reader.ReadObjects(ref list)));
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1_000_000);

        byte[] negative = [1, 0xFF, 0xFF, 0xFF, 0xFF];
        var list = Assert.Throws<InvalidDataException>(() => Read<List<int>>(negative, static (ref BinaryReader reader, ref List<int>? list) => reader.ReadList(ref list)));
        var array = Assert.Throws<InvalidDataException>(() => Read<int[]>(negative, static (ref BinaryReader reader, ref int[]? array) => reader.ReadArray(ref array)));
        Assert.Equal(("size__ < 0", "v_size__ < 0"), (list.Message, array.Message));
    }

    [Fact]
    public void AMessageWriterPutsItsHeaderFirstAndNeverGrows()
    {
        using var writer = new ZozivuVIR.Stream.Writer((short)7);
        writer.BinaryWriter.Write(5);
        Assert.Equal("01070005000000", Convert.ToHexString(writer.ToArray()));
        writer.StartMessage(8);
        writer.Write(new IPEndPoint(IPAddress.Loopback, 80));
        Assert.Equal("010800" + "04000000" + "7F000001" + "5000", Convert.ToHexString(writer.ToArray()));
        Assert.Throws<NotSupportedException>(() => writer.BinaryWriter.Write(new byte[4096]));
    }

    [Fact]
    public void ATextWithANegativeLengthIsEmptyAndTheRestIsRead()
    {
        var reader = new BinaryReader([0xFF, 0xFF, 0xFF, 0xFF, 7]);
        Assert.Equal("", reader.ReadDecryptString());
        Assert.Equal(7, reader.ReadByte());
    }

    [Fact]
    public void ObjectsComeBackAsWhatTheyAre()
    {
        ClassFactory.Register(new Shapes());
        var bytes = Written(writer =>
        {
            writer.WriteObject(new Square { Sides = 4, Width = 2 });
            writer.WriteObject(new Square { Sides = 4, Width = 3 });
            writer.WriteObject(null);
        });
        var reader = new BinaryReader(bytes);
        Shape? shape = new();
        reader.ReadObject(ref shape);
        var square = Assert.IsType<Square>(shape);
        reader.ReadObject(ref shape);
        reader.ReadObject(ref shape);
        Assert.Same(square, shape);
        Assert.Equal(3, square.Width);

        Assert.Throws<InvalidCastException>(() => Read<Square>([1, 1, 0, 0, 0], static (ref BinaryReader reader, ref Square? square) => reader.ReadObject(ref square)));
        Assert.Throws<KeyNotFoundException>(() => Read<Shape>([1, 9, 0, 0, 0], static (ref BinaryReader reader, ref Shape? shape) => reader.ReadObject(ref shape)));
    }

    private delegate void Reading<T>(ref BinaryReader reader, ref T? value);

    private static void Read<T>(byte[] bytes, Reading<T> read)
    {
        var reader = new BinaryReader(bytes);
        T? value = default;
        read(ref reader, ref value);
    }

    private static byte[] Written(Action<BinaryWriter> write)
    {
        var writer = new BinaryWriter(1);
        write(writer);
        return writer.Written.ToArray();
    }

    private class Shape : Class
    {
        public int Sides;

        public override int ClassId__ => 1;

        public override void Read(ref BinaryReader reader) => Sides = reader.ReadInt32();

        public override void Write(BinaryWriter writer)
        {
            writer.Write(ClassId__);
            writer.Write(Sides);
        }
    }

    private sealed class Square : Shape
    {
        public int Width;

        public override int ClassId__ => 2;

        public override void Read(ref BinaryReader reader)
        {
            base.Read(ref reader);
            Width = reader.ReadInt32();
        }

        public override void Write(BinaryWriter writer)
        {
            base.Write(writer);
            writer.Write(Width);
        }
    }

    private sealed class Shapes : ClassCatalog
    {
        public override ReadOnlySpan<int> Ids => [1, 2];

        public override Class? Create(int classId) => classId switch { 1 => new Shape(), 2 => new Square(), _ => null };
    }
}
