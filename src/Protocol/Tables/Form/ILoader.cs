namespace TBL;

/// <summary>Reads one table file into its sheets.</summary>
public interface ILoader
{
    void ReadStream(Stream stream);
    void CheckReplaceFile(string tempFileName, string fileName);
    string GetFileName();
    byte[] GetHash(Stream stream);
}
