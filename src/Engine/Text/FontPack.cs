namespace Engine.Text;

/// <summary>The stored form of a <see cref="Font"/>: its own faces first, then those of its fallbacks.</summary>
public static class FontPack
{
    public const string Extension = ".font";

    public static byte[] Write(IReadOnlyCollection<(byte[] Regular, byte[]? Bold)> faces)
    {
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write(faces.Count);
        foreach (var (regular, bold) in faces)
        {
            Write(writer, regular);
            Write(writer, bold ?? []);
        }
        return file.ToArray();
    }

    public static Font Read(byte[] file)
    {
        using var reader = new BinaryReader(new MemoryStream(file));
        var fonts = new Font[reader.ReadInt32()];
        for (var i = 0; i < fonts.Length; i++)
        {
            var regular = reader.ReadBytes(reader.ReadInt32());
            var bold = reader.ReadBytes(reader.ReadInt32());
            fonts[i] = new Font(regular, bold.Length == 0 ? null : bold);
            if (i > 0) fonts[0].Fallbacks.Add(fonts[i]);
        }
        return fonts[0];
    }

    private static void Write(BinaryWriter writer, byte[] face)
    {
        writer.Write(face.Length);
        writer.Write(face);
    }
}
