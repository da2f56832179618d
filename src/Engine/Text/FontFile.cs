using System.Buffers.Binary;
using System.Numerics;
using System.Text;

namespace Engine.Text;

/// <summary>
/// One face of a TrueType font: which glyph shows a character, how wide it is, how pairs move together and its outline. All
/// measures are fractions of the font size, so that layout is the same with and without a window.
/// </summary>
internal sealed class FontFile
{
    private const int MostNested = 6;

    /// <summary>Hardly a glyph has more points. Their room lies on the stack: new glyphs appear in the middle of the game.</summary>
    private const int UsualPoints = 512;

    private readonly byte[] _data;
    private readonly int _glyphs;
    private readonly int _places;
    private readonly bool _longPlaces;
    private readonly ushort[] _glyphOf = new ushort[0x10000];
    private readonly float[] _advances;
    private readonly Dictionary<uint, float> _pairs = [];
    private readonly float _unit;

    /// <exception cref="InvalidDataException">The bytes are no TrueType font.</exception>
    public FontFile(byte[] data)
    {
        _data = data;
        try
        {
            var head = Table("head");
            _unit = 1f / Unsigned(head + 18);
            _longPlaces = Signed(head + 50) != 0;
            var lines = Table("hhea");
            Ascent = Signed(lines + 4) * _unit;
            Descent = -Signed(lines + 6) * _unit;
            LineGap = Signed(lines + 8) * _unit;
            _glyphs = Table("glyf");
            _places = Table("loca");
            _advances = ReadAdvances(Unsigned(lines + 34), Unsigned(Table("maxp") + 4));
            ReadCharacters();
            ReadPairs();
        }
        catch (Exception error) when (error is ArgumentOutOfRangeException or IndexOutOfRangeException or DivideByZeroException)
        {
            throw new InvalidDataException("The font file is damaged.", error);
        }
    }

    public float Ascent { get; }

    public float Descent { get; }

    public float LineGap { get; }

    /// <summary>The glyph that shows a character, 0 when the font has none.</summary>
    public int GlyphOf(int character) => (uint)character < (uint)_glyphOf.Length ? _glyphOf[character] : 0;

    public float Advance(int glyph) => _advances[Math.Min(glyph, _advances.Length - 1)];

    /// <summary>How much closer (negative) or wider two neighbours stand.</summary>
    public float Between(int left, int right) => _pairs.Count > 0 && _pairs.TryGetValue((uint)left << 16 | (uint)right, out var move) ? move : 0;

    /// <summary>Draws the outline with so many pixels to the font size, the origin at the given pixel, y down.</summary>
    public void Draw(int glyph, float pixels, Vector2 origin, OutlineRaster raster) =>
        Draw(glyph, Matrix3x2.CreateScale(pixels * _unit, -pixels * _unit) * Matrix3x2.CreateTranslation(origin), raster, 0);

    /// <summary>The box around the outline, in fractions of the font size, y up; false for a blank.</summary>
    public bool TryGetBox(int glyph, out Vector2 min, out Vector2 max)
    {
        min = max = default;
        if (!TryFind(glyph, out var at)) return false;
        min = new Vector2(Signed(at + 2), Signed(at + 4)) * _unit;
        max = new Vector2(Signed(at + 6), Signed(at + 8)) * _unit;
        return true;
    }

    private void Draw(int glyph, Matrix3x2 matrix, OutlineRaster raster, int depth)
    {
        if (depth > MostNested || !TryFind(glyph, out var at)) return;
        var contours = Signed(at);
        if (contours >= 0) DrawContours(at + 10, contours, matrix, raster);
        else DrawParts(at + 10, matrix, raster, depth);
    }

    private void DrawContours(int at, int contours, Matrix3x2 matrix, OutlineRaster raster)
    {
        if (contours == 0) return;
        var ends = at;
        var count = Unsigned(at + contours * 2 - 2) + 1;
        at += contours * 2;
        at += 2 + Unsigned(at);

        var flags = count <= UsualPoints ? stackalloc byte[UsualPoints] : new byte[count];
        for (var i = 0; i < count;)
        {
            var flag = _data[at++];
            var repeat = (flag & 8) != 0 ? _data[at++] + 1 : 1;
            while (repeat-- > 0 && i < count) flags[i++] = flag;
        }
        var points = count <= UsualPoints ? stackalloc Vector2[UsualPoints] : new Vector2[count];
        for (int i = 0, x = 0; i < count; i++) points[i].X = x += ReadStep(ref at, flags[i], 2, 16);
        for (int i = 0, y = 0; i < count; i++) points[i].Y = y += ReadStep(ref at, flags[i], 4, 32);

        for (int contour = 0, start = 0; contour < contours; contour++)
        {
            var end = Unsigned(ends + contour * 2) + 1;
            DrawContour(points[start..end], flags[start..end], matrix, raster);
            start = end;
        }
    }

    private int ReadStep(ref int at, byte flag, int isShort, int isSame)
    {
        if ((flag & isShort) != 0) return (flag & isSame) != 0 ? _data[at++] : -_data[at++];
        if ((flag & isSame) != 0) return 0;
        at += 2;
        return Signed(at - 2);
    }

    /// <summary>Points off the curve bend it; between two of them lies one on the curve that the file leaves out.</summary>
    private static void DrawContour(ReadOnlySpan<Vector2> points, ReadOnlySpan<byte> flags, Matrix3x2 matrix, OutlineRaster raster)
    {
        if (points.Length < 2) return;
        var first = 0;
        while (first < points.Length - 1 && (flags[first] & 1) == 0) first++;
        var startsOnCurve = (flags[first] & 1) != 0;
        var from = startsOnCurve ? points[first] : (points[first] + points[0]) / 2;
        raster.MoveTo(Vector2.Transform(from, matrix));
        Vector2? bend = startsOnCurve ? null : points[first];
        for (var i = 1; i <= points.Length; i++)
        {
            var index = (first + i) % points.Length;
            var last = i == points.Length;
            var to = last ? from : points[index];
            var onCurve = last || (flags[index] & 1) != 0;
            if (bend is { } by)
            {
                var end = onCurve ? to : (by + to) / 2;
                raster.CurveTo(Vector2.Transform(by, matrix), Vector2.Transform(end, matrix));
                bend = onCurve ? null : to;
            }
            else if (onCurve) raster.LineTo(Vector2.Transform(to, matrix));
            else bend = to;
        }
    }

    /// <summary>Draws a glyph that is put together from others, such as a letter and its accent.</summary>
    private void DrawParts(int at, Matrix3x2 matrix, OutlineRaster raster, int depth)
    {
        int flags;
        do
        {
            flags = Unsigned(at);
            var glyph = Unsigned(at + 2);
            at += 4;
            var wide = (flags & 1) != 0;
            var move = wide ? new Vector2(Signed(at), Signed(at + 2)) : new Vector2((sbyte)_data[at], (sbyte)_data[at + 1]);
            at += wide ? 4 : 2;
            var part = Matrix3x2.Identity;
            if ((flags & 8) != 0) part.M11 = part.M22 = ReadScale(ref at);
            else if ((flags & 0x40) != 0) (part.M11, part.M22) = (ReadScale(ref at), ReadScale(ref at));
            else if ((flags & 0x80) != 0)
                (part.M11, part.M12, part.M21, part.M22) = (ReadScale(ref at), ReadScale(ref at), ReadScale(ref at), ReadScale(ref at));
            if ((flags & 2) != 0) part.Translation = move;
            Draw(glyph, part * matrix, raster, depth + 1);
        }
        while ((flags & 0x20) != 0);
    }

    private float ReadScale(ref int at)
    {
        at += 2;
        return Signed(at - 2) / 16384f;
    }

    private bool TryFind(int glyph, out int at)
    {
        at = 0;
        if ((uint)glyph >= (uint)_advances.Length) return false;
        var (start, end) = _longPlaces
            ? ((int)Long(_places + glyph * 4), (int)Long(_places + glyph * 4 + 4))
            : (Unsigned(_places + glyph * 2) * 2, Unsigned(_places + glyph * 2 + 2) * 2);
        at = _glyphs + start;
        return end > start && at + 10 <= _data.Length;
    }

    private float[] ReadAdvances(int measured, int glyphs)
    {
        var table = Table("hmtx");
        var advances = new float[glyphs];
        for (var i = 0; i < glyphs; i++) advances[i] = Unsigned(table + Math.Min(i, measured - 1) * 4) * _unit;
        return advances;
    }

    private void ReadCharacters()
    {
        var table = Table("cmap");
        for (var i = 0; i < Unsigned(table + 2); i++)
        {
            var map = table + (int)Long(table + 4 + i * 8 + 4);
            if (Unsigned(map) != 4) continue;
            ReadRanges(map);
            return;
        }
        throw new InvalidDataException("The font has no table of Unicode characters.");
    }

    private void ReadRanges(int map)
    {
        var width = Unsigned(map + 6);
        var (ends, starts) = (map + 14, map + 16 + width);
        for (var at = 0; at < width; at += 2)
        {
            var (start, end) = (Unsigned(starts + at), Unsigned(ends + at));
            var delta = Unsigned(starts + width + at);
            var list = starts + width * 2 + at;
            var offset = Unsigned(list);
            for (var character = start; character <= end && character != 0xFFFF; character++)
            {
                var glyph = offset == 0 ? character : Unsigned(list + offset + (character - start) * 2);
                if (glyph != 0) _glyphOf[character] = (ushort)(glyph + delta);
            }
        }
    }

    private void ReadPairs()
    {
        if (!TryGetTable("kern", out var table) || Unsigned(table + 2) == 0 || Unsigned(table + 8) >> 8 != 0) return;
        var count = Unsigned(table + 10);
        for (var i = 0; i < count; i++)
        {
            var at = table + 18 + i * 6;
            _pairs[Long(at)] = Signed(at + 4) * _unit;
        }
    }

    private int Table(string name) => TryGetTable(name, out var at) ? at : throw new InvalidDataException($"The font has no table '{name}'.");

    private bool TryGetTable(string name, out int at)
    {
        Span<byte> tag = stackalloc byte[4];
        Encoding.ASCII.GetBytes(name, tag);
        for (var i = 0; i < Unsigned(4); i++)
        {
            var entry = 12 + i * 16;
            if (!_data.AsSpan(entry, 4).SequenceEqual(tag)) continue;
            at = (int)Long(entry + 8);
            return true;
        }
        at = 0;
        return false;
    }

    private ushort Unsigned(int at) => BinaryPrimitives.ReadUInt16BigEndian(_data.AsSpan(at));

    private short Signed(int at) => BinaryPrimitives.ReadInt16BigEndian(_data.AsSpan(at));

    private uint Long(int at) => BinaryPrimitives.ReadUInt32BigEndian(_data.AsSpan(at));
}
