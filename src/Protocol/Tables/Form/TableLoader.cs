namespace TBL;

/// <summary>A table file: its name and its sheets, read and written in one order.</summary>
public abstract class TableLoader(string fileName, params ISheet[] sheets) : ILoader
{
    private const int InitialCapacity = 131072;

    public IReadOnlyList<ISheet> Sheets => sheets;

    /// <summary>Three files keep to an earlier form of strings and row counts.</summary>
    protected virtual bool IsOlder => false;

    private protected virtual TableCompression Compression => TableCompression.BZip2;

    public string GetFileName() => fileName;

    /// <summary>Replaces the rows of every sheet. Any failure is a <see cref="TableException"/>.</summary>
    public void ReadStream(Stream stream)
    {
        try
        {
            var reader = Open(stream);
            foreach (var sheet in sheets) sheet.Read(ref reader);
        }
        catch (Exception failure) when (failure is not TableException)
        {
            throw new TableException($"{fileName} cannot be read: {failure.Message}", failure);
        }
    }

    /// <summary>For who reads the rows of another language beside those that the sheets hold, one sheet after the other.</summary>
    public SheetReader Open(Stream stream) => new(TableContainer.Unpack(stream, fileName, Compression), IsOlder);

    public byte[] GetHash(Stream stream) => TableContainer.ReadHash(stream);

    public void CheckReplaceFile(string tempFileName, string fileName) => File.Copy(tempFileName, fileName, overwrite: true);

    /// <summary>The table file of the rows that the sheets hold.</summary>
    public byte[] ToBytes()
    {
        var writer = new BinaryWriter(InitialCapacity);
        foreach (var sheet in sheets) sheet.Write(new SheetWriter(writer, IsOlder));
        return TableContainer.Pack(writer.Written, Compression);
    }

    /// <summary>Writes the file into a folder; a failed write leaves the file that is there.</summary>
    public void WriteFile(string path)
    {
        var temporary = Path.GetTempFileName();
        try
        {
            File.WriteAllBytes(temporary, ToBytes());
            CheckReplaceFile(temporary, $"{path}/{fileName}.bytes");
        }
        catch (Exception failure)
        {
            Console.WriteLine(failure);
            throw;
        }
        finally
        {
            File.Delete(temporary);
        }
    }
}
