using System.Text;

namespace ZozivuVIR.StreamExtensions;

// The names say more than the code does: nothing here is enciphered.
public static partial class Util
{
    private static readonly Logger s_log = new("StreamExtensions.Util");

    /// <summary>Writes the text as a byte count and UTF-8; null and the empty text are the same on the wire.</summary>
    public static void EncryptToStream(this string? self, BinaryWriter writer)
    {
        if (string.IsNullOrEmpty(self))
        {
            writer.Write(0);
            return;
        }
        var start = writer.Position;
        var room = writer.Reserve(sizeof(int) + Encoding.UTF8.GetMaxByteCount(self.Length));
        var length = Encoding.UTF8.GetBytes(self, room[sizeof(int)..]);
        writer.Position = start;
        writer.Write(length);
        writer.Position += length;
    }

    /// <summary>Reads a text, never null; a text that is cut short is given as far as it came.</summary>
    public static string ReadDecryptString(this ref BinaryReader reader)
    {
        var length = reader.ReadInt32();
        if (length > 0) return Encoding.UTF8.GetString(reader.ReadBytes(length));
        if (length < 0) s_log.Error("A text has a negative length.");
        return "";
    }

    /// <summary>The form in which the opening line of a connection carries its key: Base64 of UTF-16.</summary>
    public static string Encrypt(string? self) => string.IsNullOrEmpty(self) ? "" : Convert.ToBase64String(Encoding.Unicode.GetBytes(self));

    /// <summary>Undoes <see cref="Encrypt"/>; text that is not Base64 gives the empty text.</summary>
    public static string Decrypt(string? self)
    {
        var bytes = new byte[self?.Length ?? 0];
        if (Convert.TryFromBase64String(self ?? "", bytes, out var length)) return Encoding.Unicode.GetString(bytes, 0, length);
        s_log.Error("A key is not Base64.");
        return "";
    }
}
