namespace ContentCompiler;

/// <summary>A step that needs all sources of its kind together, because they are checked against each other or share a result.</summary>
public abstract class GroupStep : ContentStep
{
    /// <param name="sources">In order of their paths.</param>
    protected abstract void Compile(IReadOnlyList<SourceFile> sources, ContentJob job);

    internal sealed override IEnumerable<ContentJob> Plan(ContentFolder folder, IEnumerable<SourceFile> sources) =>
        [new ContentJob(this, folder, [.. sources])];

    internal sealed override void Run(ContentJob job) => Compile(job.Sources, job);
}
