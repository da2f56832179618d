using System.Reflection;
using System.Runtime.CompilerServices;
using System.Xml.Linq;
using ContentCompiler.Maps;
using Engine;

namespace ContentCompiler.Templates;

/// <summary>Compiles templates, scenes and data assets, after building each with the game's own classes to find its mistakes.</summary>
[ContentStep(".xml")]
internal sealed class TemplateStep : FileStep
{
    private static readonly Lock s_building = new();
    private readonly Module _game = Assembly.Load("Game").ManifestModule;

    public TemplateStep() => RuntimeHelpers.RunModuleConstructor(_game.ModuleHandle);

    /// <summary>Other classes may know other fields.</summary>
    public override string Version => _game.ModuleVersionId.ToString("N");

    protected override void Compile(SourceFile source, ContentJob job)
    {
        var xml = source.ReadXml();
        if (xml.Name == "scene") SceneMap.Add(xml, source, job);
        SharedLook.Check(xml, source, job);
        Compile(xml, source, job);
    }

    /// <summary>Compiles an element as the template of a source, whoever made it.</summary>
    public static void Compile(XElement xml, SourceFile source, ContentJob job, string? path = null)
    {
        // Objects are found by name, so a template without one takes its file's, in the case in which it was written.
        if (xml.Name == "o" && xml.Attribute("name") is null) xml.SetAttributeValue("name", Path.GetFileName(source.AssetPath));
        var node = Blocks.Read(xml);
        Check(node, new CheckedSource(source, job), SharedLook.IsScreen(source));
        job.Write((path ?? source.AssetPath) + ExtensionOf(node), node.ToBytes());
    }

    /// <summary>Runs work that makes scene objects, which belong to one thread.</summary>
    public static void WithObjects(Action work)
    {
        lock (s_building)
        {
            using var host = new Host(new HostSettings { IsTool = true });
            work();
        }
    }

    private static string ExtensionOf(TemplateNode node) => node.Name switch
    {
        "o" => TemplateNode.ObjectExtension,
        "scene" => TemplateNode.SceneExtension,
        _ => TemplateNode.DataExtension,
    };

    private static void Check(TemplateNode node, CheckedSource source, bool isScreen) => WithObjects(() =>
    {
        var builder = new TemplateBuilder(source);
        if (ExtensionOf(node) != TemplateNode.DataExtension)
        {
            var made = builder.Build(node);
            if (isScreen) SilentButtons.Check(made, node, source);
        }
        else if (Classes.Find(node.Name) is null) source.Report(node.Line, $"There is no data asset {node.Name}.");
        else builder.BuildData(node);
    });
}
