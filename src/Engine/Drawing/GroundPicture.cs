using System.Numerics;
using Engine.Backend;

namespace Engine;

/// <summary>A tile of ground as a level square with a picture of it from above, in the light of one sun.</summary>
internal sealed class GroundPicture
{
    /// <summary>Pixels for each metre, as long as the picture gets no larger than the most.</summary>
    private const int Sharpness = 128, MostPixels = 1024;

    /// <summary>How often the picture is halved for tiles farther away.</summary>
    private const int Halvings = 5;

    /// <summary>A pixel of the screen covers so many of the picture before the next smaller copy is shown.</summary>
    private const float Grain = 1.25f;

    /// <summary>The picture is so much darker than the tile, since slopes towards the sun are brighter than their colour.</summary>
    private const float Headroom = 2;

    private static readonly Material s_relief = new("Relief"), s_copy = new("Copy");

    private readonly Mesh _tile;

    /// <summary>
    /// The picture and its smaller copies, each with its materials in the open and where shadows may fall. Drawing in software is far
    /// slower where it has to find the fitting copy, or a shadow, for each pixel.
    /// </summary>
    private readonly (RenderTexture Picture, Material Open, Material Shaded)[] _sizes = new (RenderTexture, Material, Material)[Halvings + 1];

    /// <param name="sun">Where the sun stands, along the tile's own axes.</param>
    public GroundPicture(Mesh tile, Material material, Vector3 sun, bool isSmall)
    {
        IsSmall = isSmall;
        _tile = tile;
        Sun = sun;
        Square = GroundSquare.Make(tile);
        var side = Math.Min((int)(tile.TileSize * Sharpness), MostPixels) / (isSmall ? 2 : 1);
        var (r, g, b, a) = material.Color;
        for (var i = 0; i < _sizes.Length; i++, side /= 2)
        {
            var picture = new RenderTexture(side, side, RenderTextureKind.Color) { Name = tile.Name };
            var shaded = new Material(material) { Texture = picture, Color = new Maths.Color(r * Headroom, g * Headroom, b * Headroom, a) };
            shaded.SetKeyword("LEVEL_ON", true);
            var open = new Material(shaded);
            open.SetKeyword("OPEN_ON", true);
            _sizes[i] = (picture, open, shaded);
        }
    }

    public Vector3 Sun { get; }

    public Mesh Square { get; }

    /// <summary>False until it is drawn.</summary>
    public bool Ready { get; private set; }

    /// <summary>Drawn half as large, for small views.</summary>
    public bool IsSmall { get; }

    /// <summary>Shows the copy of which a pixel is about as large as one of the view.</summary>
    public Material MaterialFor(View view, Vector3 place, bool shaded)
    {
        var (_, open, inShade) = _sizes[view.HasPerspective ? SizeFor(view, place) : DrawQuality.TextureLimit];
        return shaded ? inShade : open;
    }

    private int SizeFor(View view, Vector3 place)
    {
        var way = view.Eye - place;
        // The flatter one looks at it, the more of it lies behind a pixel.
        var pixel = view.PixelSize * way.LengthSquared() / MathF.Max(MathF.Abs(way.Y), 0.1f);
        var grains = pixel / _tile.TileSize * _sizes[0].Picture.Width / Grain;
        return Math.Clamp((int)MathF.Log2(MathF.Max(grains, 1)), DrawQuality.TextureLimit, Halvings);
    }

    /// <param name="world">Where one of these tiles stands, for the light on it.</param>
    public void Draw(IGraphics graphics, View view, in Matrix4x4 world, LightPick lights)
    {
        // Twice as large first, so that edges come out smooth.
        var largest = _sizes[0].Picture;
        view.Target = RenderTexture.Borrow(largest.Width * 2, largest.Height * 2, RenderTextureKind.ColorAndDepth);
        Matrix4x4.Invert(world, out var toTile);
        const float Height = 10;
        view.ViewProjection = toTile * new Matrix4x4 { M11 = 2 / _tile.TileSize, M23 = -1 / Height, M32 = 2 / _tile.TileSize, M44 = 1 };
        graphics.Begin(view);
        for (var part = 0; part < _tile.Triangles.Length; part++)
            graphics.Draw(new DrawItem { Mesh = _tile, Part = part, Material = s_relief, World = world, Lights = lights });
        var source = view.Target;
        foreach (var (picture, _, _) in _sizes)
        {
            graphics.Fill(source, picture, s_copy);
            source = picture;
        }
        view.Target.Return();
        Ready = true;
    }

    public void Free()
    {
        foreach (var (picture, _, _) in _sizes) EngineObject.DestroyNow(picture);
        EngineObject.DestroyNow(Square);
    }
}
