namespace Play.Driver;

/// <summary>Where the tests find the programs and leave their pictures.</summary>
internal static class Folders
{
    /// <summary>The folder that holds all that is built: tests run from artifacts/bin/PROJECT/CONFIGURATION.</summary>
    private static readonly string s_artifacts = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../.."));

    public static string Content { get; } = Path.Combine(s_artifacts, "content");

    public static string Program(string project) =>
        Path.Combine(s_artifacts, "bin", project, Path.GetFileName(Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory)), project);

    public static string Screenshot(string name) =>
        Path.Combine(Directory.CreateDirectory(Path.Combine(s_artifacts, "screenshots")).FullName, name + ".png");
}
