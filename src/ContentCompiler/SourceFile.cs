using System.Xml;
using System.Xml.Linq;

namespace ContentCompiler;

/// <summary>A file of the content folder.</summary>
/// <param name="Path">From the content folder, with slashes: "UI_New/Widgets/Label.xml".</param>
public sealed record SourceFile(string Path, string FullPath)
{
    /// <summary>The path under which the game loads the result: without any extension.</summary>
    public string AssetPath
    {
        get
        {
            var dot = Path.IndexOf('.', Path.LastIndexOf('/') + 1);
            return dot < 0 ? Path : Path[..dot];
        }
    }

    public byte[] ReadBytes() => File.ReadAllBytes(FullPath);

    public string ReadText() => File.ReadAllText(FullPath);

    /// <summary>Reads the file with the line of every element, which <see cref="LineOf"/> gives.</summary>
    public XElement ReadXml()
    {
        try
        {
            return XDocument.Load(FullPath, LoadOptions.SetLineInfo).Root!;
        }
        catch (XmlException error)
        {
            throw new ContentException(this, error.LineNumber, error.Message);
        }
    }

    /// <summary>The line of an element or attribute that <see cref="ReadXml"/> gave.</summary>
    public static int LineOf(XObject node) => ((IXmlLineInfo)node).LineNumber;
}
