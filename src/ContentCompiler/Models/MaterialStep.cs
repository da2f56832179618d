/*
 * Turns a material description into a node and lets the engine's loader build it once, so that a
 * bad one fails before the node's bytes are written.
 */
using ContentCompiler.Templates;
using Engine;

namespace ContentCompiler.Models;

/// <summary>Compiles materials after checking their properties against the shader.</summary>
[ContentStep(".material.xml")]
internal sealed class MaterialStep : FileStep
{
    protected override void Compile(SourceFile source, ContentJob job)
    {
        var node = TemplateNode.FromXml(source.ReadXml());
        MaterialLoader.Build(node, new CheckedSource(source, job));
        job.Write(source.AssetPath + MaterialLoader.Extension, node.ToBytes());
    }
}
