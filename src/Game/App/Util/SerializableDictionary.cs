/*
 * Writes each entry as an item holding a key and a value, each in the form XmlSerializer gives its
 * type, and reads the same layout back. Reading and writing must keep the same element names and
 * order, because the reader consumes them strictly in sequence.
 */
using System.Xml;
using System.Xml.Schema;
using System.Xml.Serialization;

namespace BattleStatistics;

/// <summary>A dictionary that XML documents can hold: an "item" with "key" and "value" for each entry.</summary>
public class SerializableDictionary<TKey, TValue> : Dictionary<TKey, TValue>, IXmlSerializable where TKey : notnull
{
    /// <summary>
    /// Null is what the IXmlSerializable contract expects here.
    /// </summary>
    public XmlSchema? GetSchema() => null;

    public void ReadXml(XmlReader reader)
    {
        var keys = new XmlSerializer(typeof(TKey));
        var values = new XmlSerializer(typeof(TValue));
        // Asked before Read, which moves the reader off the element. An empty element has no end
        // tag to consume, so reading stops right after it.
        var isEmpty = reader.IsEmptyElement;
        reader.Read();
        if (isEmpty) return;
        // MoveToContent skips whitespace and comments, so indented documents read alike.
        while (reader.MoveToContent() != XmlNodeType.EndElement)
        {
            reader.ReadStartElement("item");
            // Add throws on a key that is already present.
            Add((TKey)ReadPart(reader, "key", keys)!, (TValue)ReadPart(reader, "value", values)!);
            reader.ReadEndElement();
        }
        // Consumes the surrounding end tag, so the calling serializer goes on with what follows.
        reader.ReadEndElement();
    }

    public void WriteXml(XmlWriter writer)
    {
        var keys = new XmlSerializer(typeof(TKey));
        var values = new XmlSerializer(typeof(TValue));
        foreach (var (key, value) in this)
        {
            // The surrounding element is the caller's to write.
            writer.WriteStartElement("item");
            WritePart(writer, "key", keys, key);
            WritePart(writer, "value", values, value);
            writer.WriteEndElement();
        }
    }

    private static object? ReadPart(XmlReader reader, string name, XmlSerializer serializer)
    {
        reader.ReadStartElement(name);
        var part = serializer.Deserialize(reader);
        reader.ReadEndElement();
        return part;
    }

    private static void WritePart(XmlWriter writer, string name, XmlSerializer serializer, object? part)
    {
        writer.WriteStartElement(name);
        serializer.Serialize(writer, part);
        writer.WriteEndElement();
    }
}
