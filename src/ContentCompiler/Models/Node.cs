using System.Globalization;
using System.Numerics;
using System.Xml.Linq;

namespace ContentCompiler.Models;

/// <summary>
/// An element of a described model, read attribute by attribute. What nobody read is reported by <see cref="Finish"/>, so that a
/// misspelt attribute never passes silently.
/// </summary>
internal sealed class Node(SourceFile file, XElement element)
{
    private readonly HashSet<XName> _read = [];

    public SourceFile File { get; } = file;

    public string Kind => element.Name.LocalName;

    public int Line => SourceFile.LineOf(element);

    public IEnumerable<Node> Children => element.Elements().Select(child => new Node(File, child));

    /// <summary>The element as it is written, with all inside.</summary>
    public string Markup => element.ToString();

    /// <summary>What is written inside.</summary>
    public string Content => element.Value;

    public bool Has(string name) => element.Attribute(name) != null;

    public string Text(string name, string fallback) => Read(name) ?? fallback;

    public string Text(string name) => Read(name) ?? throw Error($"{Kind} needs \"{name}\".");

    public float Number(string name, float fallback) => Read(name) is { } text ? Numbers(text, name, 1)[0] : fallback;

    public int Count(string name, int fallback) => (int)Number(name, fallback);

    /// <summary>A number of any size that names something.</summary>
    public int Id(string name, int fallback) =>
        Read(name) is not { } text ? fallback
        : int.TryParse(text, CultureInfo.InvariantCulture, out var id) ? id
        : throw Error($"{name}: \"{text}\" is no whole number.");

    public bool Flag(string name, bool fallback = false) => Read(name) switch
    {
        null => fallback,
        "true" => true,
        "false" => false,
        var other => throw Error($"{name}=\"{other}\" is neither true nor false."),
    };

    /// <summary>Three numbers, or one that stands for all three.</summary>
    public Vector3 Vector(string name, Vector3 fallback) => Read(name) is { } text ? ReadVector(name, text) : fallback;

    /// <summary>As <see cref="Vector"/>, but "-" means the basis itself, and a plus sign before the numbers a change of it.</summary>
    public Vector3 Change(string name, Vector3 basis) => Read(name) switch
    {
        null or "-" => basis,
        ['+', .. var change] => basis + ReadVector(name, change),
        var text => ReadVector(name, text),
    };

    /// <summary>Any count of numbers; none when the attribute is missing.</summary>
    public float[] Numbers(string name) => Read(name) is { } text ? Numbers(text, name, 0) : [];

    /// <summary>Words between commas.</summary>
    public string[] List(string name) =>
        Read(name)?.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries) ?? [];

    /// <summary>Rows of numbers between semicolons, each of <paramref name="least"/> or more.</summary>
    public float[][] Rows(string name, int least) =>
    [
        .. Text(name).Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(row => Numbers(row, name, least)),
    ];

    /// <summary>Hands over the elements inside as they are; their lines stay known.</summary>
    public void MoveContentTo(XElement target)
    {
        foreach (var child in element.Elements().ToList())
        {
            child.Remove();
            target.Add(child);
        }
        Finish();
    }

    public IEnumerable<XElement> CopyContent() => element.Elements().Select(child => new XElement(child));

    public ContentException Error(string message) => new(File, Line, message);

    /// <summary>Refuses attributes that nothing has read.</summary>
    public void Finish()
    {
        foreach (var attribute in element.Attributes())
            if (!_read.Contains(attribute.Name)) throw Error($"{Kind} has no \"{attribute.Name.LocalName}\".");
    }

    private Vector3 ReadVector(string name, string text)
    {
        var numbers = Numbers(text, name, 0);
        return numbers.Length switch
        {
            1 => new Vector3(numbers[0]),
            3 => new Vector3(numbers[0], numbers[1], numbers[2]),
            _ => throw Error($"{name}=\"{text}\" is not one number or three."),
        };
    }

    private string? Read(string name)
    {
        _read.Add(name);
        return element.Attribute(name)?.Value;
    }

    private float[] Numbers(string text, string name, int least)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[words.Length];
        for (var i = 0; i < words.Length; i++)
            if (!float.TryParse(words[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]))
                throw Error($"{name}: \"{words[i]}\" is no number.");
        return numbers.Length >= least ? numbers : throw Error($"{name}: \"{text}\" has fewer than {least} numbers.");
    }
}
