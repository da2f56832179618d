/*
 * Gives a test its own directory under the system's temporary path and deletes it with its
 * contents on Dispose.
 */
namespace Engine.Tests;

/// <summary>A folder of one test, gone afterwards.</summary>
internal sealed class TemporaryFolder : IDisposable
{
    private readonly string _root = Directory.CreateTempSubdirectory("engine-test-").FullName;

    public string PathOf(string name) => Path.Combine(_root, name);

    public void Write(string name, string text) => Write(name, System.Text.Encoding.UTF8.GetBytes(text));

    public void Write(string name, byte[] bytes)
    {
        // A name may contain folders, and WriteAllBytes would throw if they did not exist.
        Directory.CreateDirectory(Path.GetDirectoryName(PathOf(name))!);
        File.WriteAllBytes(PathOf(name), bytes);
    }

    public void Dispose() => Directory.Delete(_root, recursive: true);
}
