/*
 * Turns the XML elements of a sprite or form into things that can be drawn. Read hands each child
 * to ModelPicture, Use or ReadFigure; the last joins a distance function from Form with the
 * brushes that Colors finds. Use reads a form through another reader, which keeps the source and
 * sheet where the form stands but has its own colours, so that one form can be drawn in many.
 * Describe puts the same input into a text. Words that are no number, colour or form end in an
 * exception from Wrong, with file and line.
 */
using System.Globalization;
using System.Numerics;
using System.Xml.Linq;
using Engine.Text;

namespace ContentCompiler.Sprites;

/// <summary>
/// Reads forms: "box" (left, top, width, height and a corner radius), "circle", "path" (a line with round ends), "arc" and "polygon".
/// "model" is a <see cref="ModelPicture"/>. "use" draws a "form" of the file, or a sprite of another one ("AT_Common#Sword"),
/// described on 32 × 32 units, "at" another place and size, and says what the colours are that the form only names.
/// Colours are "#RRGGBB", "#RRGGBBAA" or a name of the palette or of the file; two run from top to bottom.
/// </summary>
internal sealed class ShapeReader
{
    private const float FormSize = 32;

    private readonly SourceFile _source;
    private readonly XElement _sheet;
    private readonly Dictionary<string, string> _colors;

    /// <summary>
    /// Only colours directly below the root count. Their names must differ, since ToDictionary
    /// throws on a second one.
    /// </summary>
    public ShapeReader(SourceFile source, XElement sheet)
        : this(source, sheet, sheet.Elements("color").ToDictionary(color => color.Attribute("name")?.Value ?? "", color => color.Attribute("value")?.Value ?? ""))
    {
    }

    /// <summary>
    /// Keeps the dictionary it is given without copying, so a caller that wants to change colours
    /// for one form passes a copy.
    /// </summary>
    private ShapeReader(SourceFile source, XElement sheet, Dictionary<string, string> colors)
    {
        _source = source;
        _sheet = sheet;
        _colors = colors;
    }

    /// <summary>All that an element draws, from back to front.</summary>
    public IEnumerable<IDrawn> Read(XElement element, ContentJob job) => element.Elements().SelectMany<XElement, IDrawn>(shape => shape.Name.LocalName switch
    {
        "model" => [ModelPicture.Read(this, shape, job)],
        "use" => [Use(shape, job)],
        _ => [ReadFigure(shape)],
    });

    /// <summary>All that this file says about what an element draws.</summary>
    public string Describe(XElement element)
    {
        // Lists all colours of the file, used or not, then the palette colours whose names occur
        // anywhere in the element, then the element and, by recursion, the forms it uses from this
        // sheet. A change to any of these changes the text. Matching by substring may list a
        // colour too many, which does no harm to that.
        var text = element.ToString();
        var named = ColorNames.All.Where(color => text.Contains(color.Key, StringComparison.OrdinalIgnoreCase)).Select(color => $"{color.Key}={color.Value.ToHex()} ");
        return string.Concat(_colors.Select(color => $"{color.Key}={color.Value} ").Concat(named).Append(text).Concat(UsedBy(element).Select(Describe)));
    }

    /// <summary>
    /// A name with "#" points into another file and is not found in this sheet, so OfType drops it.
    /// </summary>
    private IEnumerable<XElement> UsedBy(XElement element) =>
        element.Descendants("use").Select(use => Find(use.Attribute("form")?.Value)).OfType<XElement>();

    private XElement? Find(string? name) =>
        _sheet.Elements().FirstOrDefault(form => form.Name.LocalName is "form" or "sprite" && form.Attribute("name")?.Value == name);

    private FormPicture Use(XElement element, ContentJob job)
    {
        // Stays this reader for a plain name. For "AT_Common#Sword" it becomes a reader of
        // AT_Common.sprites.xml, and only "Sword" is looked up there.
        var reader = this;
        var name = Text(element, "form");
        if (name.Split('#') is [var file, var sprite])
        {
            var source = job.Use($"UI_New/Atlas/{file}.sprites.xml") ?? throw Wrong(element, $"There is no file {file}.");
            (reader, name) = (new ShapeReader(source, source.ReadXml()), sprite);
        }
        var form = reader.Find(name) ?? throw Wrong(element, $"There is no form {name}.");
        // Starts from the colours of the file that has the form and lays the attributes over them.
        // Their values are looked up in the colours of the file that says "use": with steel as
        // #8090A0 there, blade="steel" makes blade #8090A0 inside the form, even if the form's
        // file has another steel.
        var colors = new Dictionary<string, string>(reader._colors);
        foreach (var color in element.Attributes())
            if (color.Name.LocalName is not ("form" or "at")) colors[color.Name.LocalName] = _colors.GetValueOrDefault(color.Value, color.Value);
        // Left, top and size. "8 8 16" moves the form by 8, 8 and halves it, as 16 / 32 is 0.5;
        // without "at" it keeps its place and size.
        var at = element.Attribute("at") is null ? [0, 0, FormSize] : Numbers(element, "at", 3);
        // Takes source and sheet from the form's reader, so that forms used within it are sought
        // in its own file and errors name that file.
        var drawn = new ShapeReader(reader._source, reader._sheet, colors).Read(form, job);
        return new FormPicture([.. drawn], new Vector2(at[0], at[1]), at[2] / FormSize);
    }

    private Figure ReadFigure(XElement element)
    {
        // Serves both as the thickness of a path or arc, by way of Form, and as the width of the
        // outline of other figures.
        var width = Number(element, "width", 1.5f);
        var path = element.Name.LocalName is "path" or "arc";
        var (distance, extent) = Form(element, width);
        return new Figure
        {
            Distance = distance,
            Extent = extent,
            // The line of a path is its whole body.
            Fill = Colors(element, path ? "line" : "fill"),
            Line = path ? null : Colors(element, "line"),
            LineWidth = width,
            Soft = Number(element, "soft", 0),
            Cuts = element.Attribute("cuts")?.Value == "true",
        };
    }

    /// <summary>
    /// The distance is below zero inside the figure and above it outside: a circle of radius 5
    /// gives -5 at its centre. The extent is the least and greatest height of the bare shape,
    /// without the thickness of a line or the rounding of a polygon.
    /// </summary>
    private (Func<Vector2, float> Distance, (float, float) Extent) Form(XElement element, float width)
    {
        switch (element.Name.LocalName)
        {
            case "box":
                var box = Numbers(element, "at", 4);
                // "2 4 12 8" gives a half size of 6, 4 and a centre at 8, 8.
                var half = new Vector2(box[2], box[3]) / 2;
                var center = new Vector2(box[0], box[1]) + half;
                // A corner can't be rounder than half the shorter side: that box takes a radius of
                // 4 at most.
                var radius = MathF.Min(Number(element, "radius", 0), MathF.Min(half.X, half.Y));
                return (point => Distances.ToBox(point, center, half, radius), (box[1], box[1] + box[3]));
            case "circle":
                var circle = Numbers(element, "at", 3);
                var middle = new Vector2(circle[0], circle[1]);
                return (point => Vector2.Distance(point, middle) - circle[2], (circle[1] - circle[2], circle[1] + circle[2]));
            case "arc":
                var arc = ToArc(Numbers(element, "at", 5));
                // Taking off half the width makes a body of the line: with a width of 1.5, a point
                // 0.5 from its middle gets -0.25 and lies inside.
                return (point => Distances.ToPath(point, arc) - width / 2, ExtentOf(arc));
            case "path":
                var path = Points(element);
                return (point => Distances.ToPath(point, path) - width / 2, ExtentOf(path));
            case "polygon":
                var corners = Points(element);
                var round = Number(element, "radius", 0);
                // The radius moves the edge outwards, so a rounded polygon reaches beyond its
                // corners by that much.
                return (point => Distances.ToPolygon(point, corners) - round, ExtentOf(corners));
            default:
                throw Wrong(element, $"There is no form {element.Name.LocalName}.");
        }
    }

    public string Text(XElement element, string name) =>
        element.Attribute(name)?.Value ?? throw Wrong(element, $"{element.Name.LocalName} needs \"{name}\".");

    /// <summary>
    /// The default is for a missing attribute only; one that can't be read is an error.
    /// </summary>
    public float Number(XElement element, string name, float otherwise) =>
        element.Attribute(name) is null ? otherwise : Numbers(element, name, 1)[0];

    /// <summary>So many numbers; a single one stands for all.</summary>
    public float[] Numbers(XElement element, string name, int count)
    {
        var numbers = Split(element, Text(element, name));
        // The value is split from the text again because "numbers" is already the new array when
        // the second argument is evaluated.
        if (numbers.Length == 1 && count > 1) Array.Fill(numbers = new float[count], Split(element, Text(element, name))[0]);
        return numbers.Length == count ? numbers : throw Wrong(element, $"\"{name}\" takes {count} numbers.");
    }

    private Vector2[] Points(XElement element)
    {
        // Reads x and y in turn: "1 2 5 6" is the points 1, 2 and 5, 6.
        var numbers = Split(element, Text(element, "at"));
        var points = new Vector2[numbers.Length / 2];
        for (var i = 0; i < points.Length; i++) points[i] = new Vector2(numbers[i * 2], numbers[i * 2 + 1]);
        return points;
    }

    private float[] Split(XElement element, string text)
    {
        var words = text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[words.Length];
        // The invariant culture reads "1.5" alike on every machine, whatever its decimal sign.
        for (var i = 0; i < words.Length; i++)
            if (!float.TryParse(words[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]))
                throw Wrong(element, $"\"{words[i]}\" is no number.");
        return numbers;
    }

    private (Vector4, Vector4)? Colors(XElement element, string name)
    {
        // Null means that the element doesn't name this brush, as opposed to naming a colour that
        // can't be read.
        if (element.Attribute(name)?.Value is not { } text) return null;
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var colors = new Vector4[words.Length];
        for (var i = 0; i < words.Length; i++)
        {
            // "gold/40" is 40 per cent of a named colour.
            var parts = words[i].Split('/');
            // The file's own colours come first, so they can replace a palette colour of the same
            // name.
            if (!ColorNames.TryRead(_colors.GetValueOrDefault(parts[0], parts[0]), out var color))
                throw Wrong(element, $"\"{words[i]}\" is no colour.");
            colors[i] = color.ToVector4();
            // Scales the opacity that the colour already has: at 0.5, "/40" leaves 0.2.
            if (parts.Length > 1) colors[i].W *= Split(element, parts[1])[0] / 100;
        }
        // With a single word both ends are the same, which gives one even colour.
        return (colors[0], colors[^1]);
    }

    public ContentException Wrong(XElement element, string message) => new(_source, SourceFile.LineOf(element), message);

    /// <summary>Centre, radius and two angles, in degrees with the clock from the top.</summary>
    private static Vector2[] ToArc(float[] arc)
    {
        // The arc becomes a line of 48 pieces, so that it can be measured like a path. Both ends
        // are included, hence one point more than steps.
        const int steps = 48;
        var points = new Vector2[steps + 1];
        for (var i = 0; i <= steps; i++)
        {
            // Sine goes to x and cosine is taken from y, which grows downwards: 0 degrees is the
            // top, 90 the right.
            var (sin, cos) = MathF.SinCos((arc[3] + (arc[4] - arc[3]) * i / steps) * MathF.PI / 180);
            points[i] = new Vector2(arc[0] + sin * arc[2], arc[1] - cos * arc[2]);
        }
        return points;
    }

    /// <summary>
    /// Needs at least one point, as Min and Max throw on none.
    /// </summary>
    private static (float, float) ExtentOf(Vector2[] points) => (points.Min(point => point.Y), points.Max(point => point.Y));
}
