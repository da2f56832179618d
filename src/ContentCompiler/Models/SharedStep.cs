namespace ContentCompiler.Models;

/// <summary>Colours, skeletons, parts and instruments: nothing is made of them alone, others take what they need.</summary>
[ContentStep(".palette.xml")]
[ContentStep(".skeleton.xml")]
[ContentStep(".parts.xml")]
[ContentStep(".instruments.xml")]
internal sealed class SharedStep : FileStep
{
    protected override void Compile(SourceFile source, ContentJob job) { }
}
