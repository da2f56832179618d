/*
 * Lets a dictionary pass through XmlSerializer, which refuses plain dictionaries. Each entry
 * becomes an item element with a key and a value inside, and ReadXml expects just the nesting that
 * WriteXml produces.
 */
using System.Xml;
using System.Xml.Schema;
using System.Xml.Serialization;

namespace BattleStatistics;

/// <summary>The characters by their numbers, in the order in which they joined.</summary>
public sealed class RawCharacters : Dictionary<int, RawCharacterInfo>, IXmlSerializable
{
    private static readonly XmlSerializer s_keys = new(typeof(int)), s_values = new(typeof(RawCharacterInfo));

    public XmlSchema? GetSchema() => null;

    public void ReadXml(XmlReader reader)
    {
        // Asked before Read, which moves past the start tag; an empty element has no end tag to
        // consume.
        var isEmpty = reader.IsEmptyElement;
        reader.Read();
        if (isEmpty) return;
        // MoveToContent skips whitespace, so the loop stops at the wrapper's end tag.
        while (reader.MoveToContent() == XmlNodeType.Element)
        {
            reader.ReadStartElement("item");
            reader.ReadStartElement("key");
            var id = (int)s_keys.Deserialize(reader)!;
            reader.ReadEndElement();
            reader.ReadStartElement("value");
            // Add throws when an id comes twice.
            Add(id, (RawCharacterInfo)s_values.Deserialize(reader)!);
            reader.ReadEndElement();
            reader.ReadEndElement();
        }
        // The reader must be left behind the wrapper element, or whatever follows it is misread.
        reader.ReadEndElement();
    }

    public void WriteXml(XmlWriter writer)
    {
        foreach (var (id, character) in this)
        {
            writer.WriteStartElement("item");
            writer.WriteStartElement("key");
            s_keys.Serialize(writer, id);
            writer.WriteEndElement();
            writer.WriteStartElement("value");
            s_values.Serialize(writer, character);
            writer.WriteEndElement();
            writer.WriteEndElement();
        }
    }
}
