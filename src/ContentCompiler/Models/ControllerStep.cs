/*
 * Compiles a controller description to a file of node bytes, after the controller builder has
 * accepted it. A used controller lends its child elements, not its attributes, and its own "use"
 * is not followed.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Xml.Linq;
using ContentCompiler.Templates;
using Engine;

namespace ContentCompiler.Models;

/// <summary>Compiles animation controllers. One may "use" another's states with clips of its own.</summary>
[ContentStep(".controller.xml")]
internal sealed class ControllerStep : FileStep
{
    private readonly Module _game = Assembly.Load("Game").ManifestModule;

    /// <summary>
    /// Loading an assembly does not run its module initialiser, so it is run here, before anything
    /// is compiled.
    /// </summary>
    public ControllerStep() => RuntimeHelpers.RunModuleConstructor(_game.ModuleHandle);

    /// <summary>Other classes may know other behaviours.</summary>
    public override string Version => _game.ModuleVersionId.ToString("N");

    protected override void Compile(SourceFile source, ContentJob job)
    {
        var xml = source.ReadXml();
        if (xml.Attribute("use")?.Value is { } used)
        {
            var basis = job.Use($"{used}.controller.xml") ?? throw new ContentException(source, SourceFile.LineOf(xml), $"There is no controller {used}.");
            xml.Add(basis.ReadXml().Elements().ToArray<XElement>());
        }
        var node = TemplateNode.FromXml(xml);
        // Built only as a check: the result is dropped, and an exception here keeps the file from
        // being written.
        new ControllerBuilder(new CheckedSource(source, job)).Build(node);
        job.Write(source.AssetPath + ControllerLoader.Extension, node.ToBytes());
    }
}
