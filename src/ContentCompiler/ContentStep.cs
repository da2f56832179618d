namespace ContentCompiler;

/// <summary>Turns sources of one kind into compiled files. Jobs run side by side: a step keeps no state between them.</summary>
public abstract class ContentStep
{
    /// <summary>What the result depends on besides the sources and this program; a change compiles everything of the kind anew.</summary>
    public virtual string Version => "";

    /// <summary>Divides the sources of this kind into jobs, which are compiled anew one by one when something of them changes.</summary>
    internal abstract IEnumerable<ContentJob> Plan(ContentFolder folder, IEnumerable<SourceFile> sources);

    internal abstract void Run(ContentJob job);
}
