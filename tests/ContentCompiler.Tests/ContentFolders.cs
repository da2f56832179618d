// Steps and tests start hosts, of which only one lives at a time.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace ContentCompiler.Tests;

/// <summary>A content folder and a store of its own for each test.</summary>
public abstract class ContentFolders : IDisposable
{
    private readonly string _root = Directory.CreateTempSubdirectory("content-").FullName;

    protected string Source(string path) => Path.Combine(_root, "content", path);

    protected string Compiled(string path) => Path.Combine(_root, "store", path);

    protected void Put(string path, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Source(path))!);
        File.WriteAllText(Source(path), text);
    }

    protected IReadOnlyList<Problem> Compile() => Build.Run(Source(""), Compiled(""));

    public void Dispose()
    {
        Directory.Delete(_root, recursive: true);
        GC.SuppressFinalize(this);
    }
}
