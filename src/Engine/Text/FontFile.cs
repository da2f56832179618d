/*
 * Parses a TrueType face once, in the constructor, so that asking for a glyph, an advance or a
 * pair is only a lookup. Outlines are the exception: they are fetched from Outlines whenever a box
 * or a drawing is wanted, at the places noted in _places. Drawing goes from OutlineOf either to
 * DrawContours, which decodes points and passes lines and curves to the raster, or to DrawParts,
 * which calls Draw again for each part with a combined matrix.
 */
using System.Buffers.Binary;
using System.Numerics;
using System.Text;
using Microsoft.Win32.SafeHandles;

namespace Engine.Text;

/// <summary>
/// One face of a TrueType font: which glyph shows a character, how wide it is, how pairs move together and its outline. All
/// measures are fractions of the font size, so that layout is the same with and without a window.
/// </summary>
internal sealed class FontFile
{
    /// <summary>
    /// Parts may themselves be made of parts, and in a damaged font even name each other. Deeper
    /// levels draw nothing, which ends such a circle.
    /// </summary>
    private const int MostNested = 6;

    /// <summary>Hardly a glyph has more points. Their room lies on the stack: new glyphs appear in the middle of the game.</summary>
    private const int UsualPoints = 512;

    private const int OutlineHead = 10;

    private readonly Outlines _outlines;

    /// <summary>Where the outline of each glyph begins, and where the last one ends.</summary>
    private readonly int[] _places;
    private readonly ushort[] _glyphOf = new ushort[0x10000];
    private readonly float[] _advances;
    private readonly Dictionary<uint, float> _pairs = [];
    private readonly float _unit;

    /// <param name="file">Holds the same bytes, from <paramref name="start"/> on, so that they need not be kept.</param>
    /// <exception cref="InvalidDataException">The bytes are no TrueType font.</exception>
    public FontFile(byte[] data, SafeFileHandle? file = null, long start = 0)
    {
        _outlines = new Outlines(file == null ? data : [], file, start);
        try
        {
            var head = Table(data, "head");
            // Must be set before the rest, because the measures below, the advances and the pairs
            // are multiplied by it.
            _unit = 1f / Unsigned(data, head + 18);
            var lines = Table(data, "hhea");
            Ascent = Signed(data, lines + 4) * _unit;
            // Depths below the baseline are stored as negative numbers; the sign is turned so that
            // Font.LineHeight can add them.
            Descent = -Signed(data, lines + 6) * _unit;
            LineGap = Signed(data, lines + 8) * _unit;
            var glyphs = Unsigned(data, Table(data, "maxp") + 4);
            _places = ReadPlaces(data, glyphs, isLong: Signed(data, head + 50) != 0);
            _advances = ReadAdvances(data, Unsigned(data, lines + 34), glyphs);
            ReadCharacters(data);
            ReadPairs(data);
        }
        catch (Exception error) when (error is ArgumentOutOfRangeException or IndexOutOfRangeException or DivideByZeroException)
        {
            // A cut-off file shows itself when a read leaves the data, so those errors become the
            // same kind that a missing table raises.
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
        var outline = OutlineOf(glyph, 0);
        if (outline.IsEmpty) return false;
        min = new Vector2(Signed(outline, 2), Signed(outline, 4)) * _unit;
        max = new Vector2(Signed(outline, 6), Signed(outline, 8)) * _unit;
        return true;
    }

    private void Draw(int glyph, Matrix3x2 matrix, OutlineRaster raster, int depth)
    {
        if (depth > MostNested) return;
        var outline = OutlineOf(glyph, depth);
        if (outline.IsEmpty) return;
        var contours = Signed(outline, 0);
        if (contours >= 0) DrawContours(outline, contours, matrix, raster);
        else DrawParts(outline, matrix, raster, depth);
    }

    private static void DrawContours(ReadOnlySpan<byte> outline, int contours, Matrix3x2 matrix, OutlineRaster raster)
    {
        if (contours == 0) return;
        var at = OutlineHead;
        // The file stores the last point of each contour, so the last of these plus one is the
        // number of points: ends of 3 and 7 make 8.
        var count = Unsigned(outline, at + contours * 2 - 2) + 1;
        at += contours * 2;
        at += 2 + Unsigned(outline, at);

        var flags = count <= UsualPoints ? stackalloc byte[UsualPoints] : new byte[count];
        for (var i = 0; i < count;)
        {
            var flag = outline[at++];
            // Bit 8 says that the next byte counts repeats: a flag followed by 3 serves four
            // points. A run that goes past the last point is cut there.
            var repeat = (flag & 8) != 0 ? outline[at++] + 1 : 1;
            while (repeat-- > 0 && i < count) flags[i++] = flag;
        }
        var points = count <= UsualPoints ? stackalloc Vector2[UsualPoints] : new Vector2[count];
        // All x steps are stored before the first y step, so the two loops cannot be merged. Each
        // step counts from the previous point: 10, 5, -3 give 10, 15, 12.
        for (int i = 0, x = 0; i < count; i++) points[i].X = x += ReadStep(outline, ref at, flags[i], 2, 16);
        for (int i = 0, y = 0; i < count; i++) points[i].Y = y += ReadStep(outline, ref at, flags[i], 4, 32);

        for (int contour = 0, start = 0; contour < contours; contour++)
        {
            var end = Unsigned(outline, OutlineHead + contour * 2) + 1;
            DrawContour(points[start..end], flags[start..end], matrix, raster);
            start = end;
        }
    }

    /// <summary>
    /// Moves at by one, two or no bytes. For x, flag 0x12 with byte 7 gives 7, 0x02 with it gives
    /// -7, 0x10 alone gives 0 and reads nothing, and neither bit means a signed two-byte step.
    /// </summary>
    private static int ReadStep(ReadOnlySpan<byte> outline, ref int at, byte flag, int isShort, int isSame)
    {
        if ((flag & isShort) != 0) return (flag & isSame) != 0 ? outline[at++] : -outline[at++];
        if ((flag & isSame) != 0) return 0;
        at += 2;
        return Signed(outline, at - 2);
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
        // Runs up to and including the number of points, so that the last turn returns to the
        // start and closes the contour, with a curve if a bend is still waiting.
        for (var i = 1; i <= points.Length; i++)
        {
            var index = (first + i) % points.Length;
            var last = i == points.Length;
            var to = last ? from : points[index];
            var onCurve = last || (flags[index] & 1) != 0;
            if (bend is { } by)
            {
                // Bends at (0, 10) and (10, 10) end this curve at (5, 10); the second bend then
                // waits for the next point.
                var end = onCurve ? to : (by + to) / 2;
                raster.CurveTo(Vector2.Transform(by, matrix), Vector2.Transform(end, matrix));
                bend = onCurve ? null : to;
            }
            else if (onCurve) raster.LineTo(Vector2.Transform(to, matrix));
            else bend = to;
        }
    }

    /// <summary>Draws a glyph that is put together from others, such as a letter and its accent.</summary>
    private void DrawParts(ReadOnlySpan<byte> outline, Matrix3x2 matrix, OutlineRaster raster, int depth)
    {
        var at = OutlineHead;
        int flags;
        do
        {
            flags = Unsigned(outline, at);
            var glyph = Unsigned(outline, at + 2);
            at += 4;
            var wide = (flags & 1) != 0;
            var move = wide ? new Vector2(Signed(outline, at), Signed(outline, at + 2)) : new Vector2((sbyte)outline[at], (sbyte)outline[at + 1]);
            at += wide ? 4 : 2;
            var part = Matrix3x2.Identity;
            // One scale for both axes, one for each, or a full matrix. The calls run from left to
            // right and each moves at, so their order is the order in the file.
            if ((flags & 8) != 0) part.M11 = part.M22 = ReadScale(outline, ref at);
            else if ((flags & 0x40) != 0) (part.M11, part.M22) = (ReadScale(outline, ref at), ReadScale(outline, ref at));
            else if ((flags & 0x80) != 0)
            {
                (part.M11, part.M12) = (ReadScale(outline, ref at), ReadScale(outline, ref at));
                (part.M21, part.M22) = (ReadScale(outline, ref at), ReadScale(outline, ref at));
            }
            if ((flags & 2) != 0) part.Translation = move;
            // The part's own matrix stands first, so a point is scaled and moved within the
            // compound before the compound's matrix places it.
            Draw(glyph, part * matrix, raster, depth + 1);
        }
        while ((flags & 0x20) != 0);
    }

    /// <summary>
    /// Two bytes with 14 binary places: 0x4000 is 1, 0x2000 is 0.5 and 0xC000 is -1.
    /// </summary>
    private static float ReadScale(ReadOnlySpan<byte> outline, ref int at)
    {
        at += 2;
        return Signed(outline, at - 2) / 16384f;
    }

    /// <summary>None for a blank.</summary>
    private ReadOnlySpan<byte> OutlineOf(int glyph, int depth)
    {
        if ((uint)glyph >= (uint)_advances.Length) return default;
        // A blank has the same place as its successor and so length 0. What is returned holds at
        // least the whole head, or nothing, so callers test only for empty.
        var length = _places[glyph + 1] - _places[glyph];
        return length >= OutlineHead ? _outlines.Read(_places[glyph], length, depth) : default;
    }

    /// <summary>
    /// Has one entry more than there are glyphs, because a length is the distance to the next
    /// place. The short form stores halves: 50 stands for 100 bytes. Places count from the start of
    /// the font.
    /// </summary>
    private static int[] ReadPlaces(ReadOnlySpan<byte> data, int glyphs, bool isLong)
    {
        var (outlines, table) = (Table(data, "glyf"), Table(data, "loca"));
        var places = new int[glyphs + 1];
        for (var i = 0; i < places.Length; i++) places[i] = outlines + (isLong ? (int)Long(data, table + i * 4) : Unsigned(data, table + i * 2) * 2);
        return places;
    }

    private float[] ReadAdvances(ReadOnlySpan<byte> data, int measured, int glyphs)
    {
        var table = Table(data, "hmtx");
        var advances = new float[glyphs];
        // Only the first glyphs have entries of their own, four bytes each; with 3 of them, glyph
        // 7 takes the advance of entry 2.
        for (var i = 0; i < glyphs; i++) advances[i] = Unsigned(data, table + Math.Min(i, measured - 1) * 4) * _unit;
        return advances;
    }

    private void ReadCharacters(ReadOnlySpan<byte> data)
    {
        var table = Table(data, "cmap");
        for (var i = 0; i < Unsigned(data, table + 2); i++)
        {
            var map = table + (int)Long(data, table + 4 + i * 8 + 4);
            if (Unsigned(data, map) != 4) continue;
            ReadRanges(data, map);
            return;
        }
        throw new InvalidDataException("The font has no table of Unicode characters.");
    }

    private void ReadRanges(ReadOnlySpan<byte> data, int map)
    {
        var width = Unsigned(data, map + 6);
        // Four columns of the same width follow one another: ends, starts, deltas and offsets,
        // with two bytes skipped after the ends.
        var (ends, starts) = (map + 14, map + 16 + width);
        for (var at = 0; at < width; at += 2)
        {
            var (start, end) = (Unsigned(data, starts + at), Unsigned(data, ends + at));
            var delta = Unsigned(data, starts + width + at);
            var list = starts + width * 2 + at;
            var offset = Unsigned(data, list);
            for (var character = start; character <= end && character != 0xFFFF; character++)
            {
                // Offsets count in bytes from their own place in the column. The sum with delta
                // wraps at 16 bits: character 65 and delta 65507 give 65572, which is glyph 36. A
                // listed 0 means no glyph and must not be shifted into one.
                var glyph = offset == 0 ? character : Unsigned(data, list + offset + (character - start) * 2);
                if (glyph != 0) _glyphOf[character] = (ushort)(glyph + delta);
            }
        }
    }

    /// <summary>
    /// Pairs are optional: a font without the table, or whose first one has another format, leaves
    /// _pairs empty, and Between gives 0.
    /// </summary>
    private void ReadPairs(ReadOnlySpan<byte> data)
    {
        if (!TryGetTable(data, "kern", out var table) || Unsigned(data, table + 2) == 0 || Unsigned(data, table + 8) >> 8 != 0) return;
        var count = Unsigned(data, table + 10);
        for (var i = 0; i < count; i++)
        {
            var at = table + 18 + i * 6;
            // The left and right glyph, two bytes each, read as one number make the same key that
            // Between builds: 3 and 5 give 0x00030005.
            _pairs[Long(data, at)] = Signed(data, at + 4) * _unit;
        }
    }

    private static int Table(ReadOnlySpan<byte> data, string name) => TryGetTable(data, name, out var at) ? at : throw new InvalidDataException($"The font has no table '{name}'.");

    private static bool TryGetTable(ReadOnlySpan<byte> data, string name, out int at)
    {
        Span<byte> tag = stackalloc byte[4];
        Encoding.ASCII.GetBytes(name, tag);
        for (var i = 0; i < Unsigned(data, 4); i++)
        {
            var entry = 12 + i * 16;
            if (!data.Slice(entry, 4).SequenceEqual(tag)) continue;
            at = (int)Long(data, entry + 8);
            return true;
        }
        at = 0;
        return false;
    }

    /// <summary>
    /// Font files store the high byte first. Reading beyond the data throws
    /// ArgumentOutOfRangeException, which the constructor relies on.
    /// </summary>
    private static ushort Unsigned(ReadOnlySpan<byte> data, int at) => BinaryPrimitives.ReadUInt16BigEndian(data[at..]);

    private static short Signed(ReadOnlySpan<byte> data, int at) => BinaryPrimitives.ReadInt16BigEndian(data[at..]);

    private static uint Long(ReadOnlySpan<byte> data, int at) => BinaryPrimitives.ReadUInt32BigEndian(data[at..]);
}
