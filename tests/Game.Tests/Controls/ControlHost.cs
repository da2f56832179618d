/*
 * Builds controls from XML: Build parses the template, lets TemplateBuilder make it with this host
 * as its source, and puts a copy under Root. A mistake in a template is thrown and so fails the
 * test.
 */
using System.Xml.Linq;
using Engine.Tests.UI;

namespace Game.Tests.Controls;

/// <summary>A canvas on which controls are built from their templates.</summary>
public abstract class ControlHost : CanvasHost, ITemplateSource
{
    protected Transform Build(string template) => new TemplateBuilder(this).Build(TemplateNode.FromXml(XElement.Parse(template))).Copy(Root).Transform;

    /// <summary>
    /// Whatever a template refers to by path is left null, so the tests need no resources.
    /// </summary>
    T? ITemplateSource.Load<T>(string path, int line) where T : class => null;

    void ITemplateSource.Report(int line, string message) => throw new InvalidDataException($"{line}: {message}");
}
