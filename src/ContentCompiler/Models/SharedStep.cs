namespace ContentCompiler.Models;

/// <summary>Colours, skeletons and parts: nothing is made of them alone, models and clips take what they need.</summary>
[ContentStep(".palette.xml")]
[ContentStep(".skeleton.xml")]
[ContentStep(".parts.xml")]
internal sealed class SharedStep : FileStep
{
    protected override void Compile(SourceFile source, ContentJob job) { }
}
