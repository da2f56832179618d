namespace ContentCompiler.Steps;

/// <summary>Files that the game reads as they are.</summary>
[ContentStep(".txt")]
[ContentStep(".png")]
[ContentStep(".jpg")]
internal sealed class CopyStep : FileStep
{
    protected override void Compile(SourceFile source, ContentJob job) =>
        job.Write(source.AssetPath + Path.GetExtension(source.Path), source.ReadBytes());
}
