/*
 * Plans one job for each source, so that each has its own key and record, and hands Compile the
 * job's single source.
 */
namespace ContentCompiler;

/// <summary>A step that compiles each source by itself.</summary>
public abstract class FileStep : ContentStep
{
    protected abstract void Compile(SourceFile source, ContentJob job);

    internal sealed override IEnumerable<ContentJob> Plan(ContentFolder folder, IEnumerable<SourceFile> sources) =>
        sources.Select(source => new ContentJob(this, folder, [source]));

    internal sealed override void Run(ContentJob job) => Compile(job.Sources[0], job);
}
