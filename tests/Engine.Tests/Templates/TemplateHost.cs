using System.Xml.Linq;

namespace Engine.Tests.Templates;

/// <summary>Builds templates from text and keeps what was reported about them.</summary>
public abstract class TemplateHost : HeadlessHost, ITemplateSource
{
    private readonly Dictionary<string, object> _assets = [];

    protected List<string> Reports { get; } = [];

    protected SceneObject Build(string xml)
    {
        var node = TemplateNode.FromXml(XDocument.Parse(xml, LoadOptions.SetLineInfo).Root!);
        // Through the compiled form, as the game reads it.
        return new TemplateBuilder(this).Build(TemplateNode.FromBytes(node.ToBytes()));
    }

    protected void Provide(string path, object asset) => _assets.Add(path, asset);

    public T? Load<T>(string path, int line) where T : class => _assets.GetValueOrDefault(path) as T;

    public void Report(int line, string message) => Reports.Add($"{line}: {message}");
}
