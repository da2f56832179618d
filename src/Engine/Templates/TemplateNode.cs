/*
 * Holds authored elements as a tree and converts it between XML and a compact binary form. FromXml
 * takes names, texts and line numbers out of the parsed XML, and ToBytes writes them as a table of
 * distinct texts followed by the tree, which names texts by their number in the table. FromBytes
 * reads the table first and then the tree, in exactly the order in which Write put it down. Write
 * and Read must therefore change together, and files compiled before such a change must be
 * compiled again.
 */
using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>An element of an authored file, with its lines, for messages.</summary>
public sealed class TemplateNode
{
    /// <summary>The endings of compiled files: of templates, scenes and data assets.</summary>
    public const string ObjectExtension = ".template", SceneExtension = ".scene", DataExtension = ".data";

    public string Name { get; private init; } = "";

    public int Line { get; private init; }

    public TemplateAttribute[] Attributes { get; private init; } = [];

    public TemplateNode[] Children { get; private init; } = [];

    public string Text { get; private init; } = "";

    /// <summary>
    /// Goes down the whole tree by recursion. Only local names are kept, so namespaces are lost.
    /// Text that stands beside child elements is dropped, because an element's value would
    /// otherwise include the texts of its children.
    /// </summary>
    public static TemplateNode FromXml(XElement element)
    {
        var children = element.Elements().Select(FromXml).ToArray();
        return new TemplateNode
        {
            Name = element.Name.LocalName,
            Line = LineOf(element),
            Attributes = [.. element.Attributes().Select(a => new TemplateAttribute(a.Name.LocalName, a.Value, LineOf(a)))],
            Children = children,
            Text = children.Length > 0 ? "" : element.Value.Trim(),
        };
    }

    /// <summary>
    /// Names are compared with regard to case. Null means that the attribute is absent, while an
    /// attribute written as "" gives an empty text.
    /// </summary>
    public string? Attribute(string name)
    {
        foreach (var attribute in Attributes)
            if (attribute.Name == name) return attribute.Value;
        return null;
    }

    /// <summary>The compiled form: all texts once, then the elements as numbers.</summary>
    public byte[] ToBytes()
    {
        var texts = new Dictionary<string, int>();
        using var tree = new MemoryStream();
        // The tree has to be written before the table, since Write fills the table on its way.
        // Disposing the writer flushes it; ToArray still works on the stream that is closed with
        // it.
        using (var writer = new BinaryWriter(tree)) Write(writer, texts);

        using var file = new MemoryStream();
        using (var writer = new BinaryWriter(file))
        {
            writer.Write7BitEncodedInt(texts.Count);
            // Nothing is ever removed from the dictionary, so its keys come out in the order of
            // their numbers.
            foreach (var text in texts.Keys) writer.Write(text);
            writer.Write(tree.ToArray());
        }
        return file.ToArray();
    }

    public static TemplateNode FromBytes(byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        var texts = new string[CheckedCount(reader)];
        for (var i = 0; i < texts.Length; i++) texts[i] = reader.ReadString();
        return Read(reader, texts);
    }

    /// <summary>
    /// The fields go out as name, line, text, attributes, children, with a count before each of the
    /// two arrays. For an element o with name="o", the texts get the numbers o 0, "" 1, name 2, and
    /// the attribute's value is 0 again.
    /// </summary>
    private void Write(BinaryWriter writer, Dictionary<string, int> texts)
    {
        WriteText(Name);
        writer.Write7BitEncodedInt(Line);
        WriteText(Text);
        writer.Write7BitEncodedInt(Attributes.Length);
        foreach (var (name, value, line) in Attributes)
        {
            WriteText(name);
            WriteText(value);
            writer.Write7BitEncodedInt(line);
        }
        writer.Write7BitEncodedInt(Children.Length);
        foreach (var child in Children) child.Write(writer, texts);

        void WriteText(string text)
        {
            // The count is taken before the text is added, so the first text gets 0.
            if (!texts.TryGetValue(text, out var number)) texts.Add(text, number = texts.Count);
            writer.Write7BitEncodedInt(number);
        }
    }

    private static TemplateNode Read(BinaryReader reader, string[] texts)
    {
        var name = ReadText();
        var line = reader.Read7BitEncodedInt();
        var text = ReadText();
        var attributes = new TemplateAttribute[CheckedCount(reader)];
        // Arguments are evaluated from left to right, which matches the order name, value, line in
        // Write.
        for (var i = 0; i < attributes.Length; i++) attributes[i] = new TemplateAttribute(ReadText(), ReadText(), reader.Read7BitEncodedInt());
        var children = new TemplateNode[CheckedCount(reader)];
        for (var i = 0; i < children.Length; i++) children[i] = Read(reader, texts);
        return new TemplateNode { Name = name, Line = line, Text = text, Attributes = attributes, Children = children };

        string ReadText() => texts[reader.Read7BitEncodedInt()];
    }

    /// <summary>Everything counted takes at least a byte, so a larger count than there are bytes means a broken file.</summary>
    private static int CheckedCount(BinaryReader reader)
    {
        // The check comes before the caller allocates its array, so a broken count cannot ask for
        // a huge one. With 7 bytes left, a count of 8 throws.
        var count = reader.Read7BitEncodedInt();
        var left = reader.BaseStream.Length - reader.BaseStream.Position;
        return count >= 0 && count <= left ? count : throw new InvalidDataException("A compiled template is broken.");
    }

    /// <summary>
    /// Gives 0 when the XML was loaded without line information.
    /// </summary>
    private static int LineOf(XObject node) => ((IXmlLineInfo)node).LineNumber;
}
