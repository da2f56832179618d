using System.Buffers.Binary;
using System.Net;
using System.Numerics;

namespace ZozivuVIR.Stream;

/// <summary>
/// Writes one small message after another into a buffer of its own that never grows. A message begins with its kind and its
/// number, three bytes in all.
/// </summary>
public sealed class Writer : IDisposable
{
    private const int DefaultCapacity = 4096, HeaderSize = 3;

    private readonly byte[] _bytes;
    private PacketType _packetType;
    private short _packetId;

    public Writer(int capacity)
    {
        _bytes = new byte[capacity];
        BinaryWriter = new System.IO.BinaryWriter(new MemoryStream(_bytes));
        Reset();
    }

    public Writer(short sec) : this(DefaultCapacity) => StartMessage(sec);

    /// <summary>Writes plain values; text goes with its length in groups of seven bits.</summary>
    public System.IO.BinaryWriter BinaryWriter { get; }

    /// <summary>Begins a new message in place of the last one.</summary>
    public void StartMessage(short sec)
    {
        (_packetType, _packetId) = (PacketType.Custom, sec);
        Reset();
    }

    /// <summary>Begins the same message again.</summary>
    public void Reset() => BinaryWriter.BaseStream.Position = HeaderSize;

    public void Write(Vector3 value)
    {
        BinaryWriter.Write(value.X);
        BinaryWriter.Write(value.Y);
        BinaryWriter.Write(value.Z);
    }

    public void Write(Quaternion value)
    {
        Write(new Vector3(value.X, value.Y, value.Z));
        BinaryWriter.Write(value.W);
    }

    public void Write(IPEndPoint value)
    {
        var address = value.Address.GetAddressBytes();
        BinaryWriter.Write(address.Length);
        BinaryWriter.Write(address);
        BinaryWriter.Write((ushort)value.Port);
    }

    /// <summary>The message with its header.</summary>
    public byte[] ToArray()
    {
        _bytes[0] = (byte)_packetType;
        BinaryPrimitives.WriteInt16LittleEndian(_bytes.AsSpan(1), _packetId);
        return _bytes[..(int)BinaryWriter.BaseStream.Position];
    }

    public void Dispose() => BinaryWriter.Dispose();
}
