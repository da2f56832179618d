using System.Net;
using System.Numerics;
using Maths;

namespace ZozivuVIR.StreamExtensions;

/// <summary>
/// The codec: how every value that is not a plain number crosses a connection. Values follow each other without names,
/// tags or padding; writer and reader agree on their order. Counts that come in are held against the bytes that remain
/// before room is made for what they announce.
/// </summary>
public static partial class Util
{
    private const int MaxAddressLength = 32767;

    public static void Write(this BinaryWriter writer, eDirtyFlag value) => writer.Write((byte)value);
    public static void Write(this BinaryWriter writer, TimeSpan value) => writer.Write(value.Ticks);

    /// <summary>Writes what the clock shows; whether it was local or universal time is not sent.</summary>
    public static void Write(this BinaryWriter writer, DateTime value) => writer.Write(value.Ticks);
    public static void Write(this BinaryWriter writer, Vector2 value) => writer.WriteValue(value);
    public static void Write(this BinaryWriter writer, Vector3 value) => writer.WriteValue(value);
    public static void Write(this BinaryWriter writer, Vector4 value) => writer.WriteValue(value);
    public static void Write(this BinaryWriter writer, Quaternion value) => writer.WriteValue(value);
    public static void Write(this BinaryWriter writer, Color value) => writer.WriteValue(value);

    public static eDirtyFlag ReadDirtyFlag(this ref BinaryReader reader) => (eDirtyFlag)reader.ReadByte();
    public static TimeSpan ReadTimeSpan(this ref BinaryReader reader) => new(reader.ReadInt64());
    public static DateTime ReadDateTime(this ref BinaryReader reader) => new(reader.ReadInt64());
    public static Vector2 ReadVector2(this ref BinaryReader reader) => reader.ReadValue<Vector2>();
    public static Vector3 ReadVector3(this ref BinaryReader reader) => reader.ReadValue<Vector3>();
    public static Vector4 ReadVector4(this ref BinaryReader reader) => reader.ReadValue<Vector4>();
    public static Quaternion ReadQuaternion(this ref BinaryReader reader) => reader.ReadValue<Quaternion>();
    public static Color ReadColor(this ref BinaryReader reader) => reader.ReadValue<Color>();

    public static void Write(this BinaryWriter writer, IPEndPoint? value)
    {
        writer.Write(value != null);
        if (value == null) return;
        var address = value.Address.GetAddressBytes();
        writer.Write(address.Length);
        writer.Write(address);
        writer.Write(value.Port);
    }

    public static IPEndPoint? ReadIPEndPoint(this ref BinaryReader reader)
    {
        if (!reader.ReadBoolean()) return null;
        var length = reader.ReadInt32();
        if (length > MaxAddressLength) throw new InvalidDataException("length > MAX_BUFFER_LENGTH");
        var address = new IPAddress(reader.ReadBytes(length));
        return new IPEndPoint(address, reader.ReadInt32());
    }
}
