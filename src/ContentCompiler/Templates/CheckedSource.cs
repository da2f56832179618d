using Engine;

namespace ContentCompiler.Templates;

/// <summary>Builds the templates that a checked one uses from their sources; of all other assets it only notes that they must exist.</summary>
internal sealed class CheckedSource(SourceFile source, ContentJob job, CheckedSource? usedBy = null) : ITemplateSource
{
    public T? Load<T>(string path, int line) where T : class
    {
        if (usedBy is null) job.Need(source, line, path);
        var isObject = typeof(T) == typeof(SceneObject) || typeof(T).IsAssignableTo(typeof(Component));
        if (!isObject || job.Use(path + ".xml") is not { } used || IsOpen(used)) return null;
        if (Read(used) is not { } template) return null;
        var original = new TemplateBuilder(new CheckedSource(used, job, this)).Build(template);
        return original as T ?? original.GetComponent(typeof(T)) as T;
    }

    private static TemplateNode? Read(SourceFile used)
    {
        try
        {
            return Blocks.Read(used.ReadXml());
        }
        catch (ContentException)
        {
            // It is told when the template itself is compiled.
            return null;
        }
    }

    /// <summary>A used template's own mistakes are reported when it is compiled itself.</summary>
    public void Report(int line, string message)
    {
        if (usedBy is null) job.Error(source, line, message);
    }

    /// <summary>Templates may refer to each other in a circle.</summary>
    private bool IsOpen(SourceFile other) => source.Path == other.Path || usedBy?.IsOpen(other) == true;
}
