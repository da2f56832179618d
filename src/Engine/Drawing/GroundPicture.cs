using System.Numerics;
using Engine.Backend;

namespace Engine;

/// <summary>A tile of ground as a level square with a picture of it from above, in the light of one sun.</summary>
internal sealed class GroundPicture
{
    /// <summary>Pixels for each metre, as long as the picture gets no larger than the most.</summary>
    private const int Sharpness = 128, MostPixels = 1024;

    /// <summary>The picture is so much darker than the tile, since slopes towards the sun are brighter than their colour.</summary>
    private const float Headroom = 2;

    private static readonly Material s_relief = new("Relief"), s_copy = new("Copy");

    private readonly Mesh _tile;
    private readonly RenderTexture _picture;

    /// <param name="sun">Where the sun stands, along the tile's own axes.</param>
    public GroundPicture(Mesh tile, Material material, Vector3 sun)
    {
        _tile = tile;
        Sun = sun;
        var side = Math.Min((int)(tile.TileSize * Sharpness), MostPixels);
        _picture = new RenderTexture(side, side, RenderTextureKind.Color) { Name = tile.Name, Mipmaps = true };
        Square = GroundSquare.Make(tile);
        var (r, g, b, a) = material.Color;
        Material = new Material(material) { Texture = _picture, Color = new Maths.Color(r * Headroom, g * Headroom, b * Headroom, a) };
        Material.SetKeyword("LEVEL_ON", true);
    }

    public Vector3 Sun { get; }

    public Mesh Square { get; }

    public Material Material { get; }

    /// <summary>False until it is drawn.</summary>
    public bool Ready { get; private set; }

    /// <param name="world">Where one of these tiles stands, for the light on it.</param>
    public void Draw(IGraphics graphics, View view, in Matrix4x4 world, LightPick lights)
    {
        // Twice as large first, so that edges come out smooth.
        view.Target = RenderTexture.Borrow(_picture.Width * 2, _picture.Height * 2, RenderTextureKind.ColorAndDepth);
        Matrix4x4.Invert(world, out var toTile);
        const float Height = 10;
        view.ViewProjection = toTile * new Matrix4x4 { M11 = 2 / _tile.TileSize, M23 = -1 / Height, M32 = 2 / _tile.TileSize, M44 = 1 };
        graphics.Begin(view);
        for (var part = 0; part < _tile.Triangles.Length; part++)
            graphics.Draw(new DrawItem { Mesh = _tile, Part = part, Material = s_relief, World = world, Lights = lights });
        graphics.Fill(view.Target, _picture, s_copy);
        view.Target.Return();
        Ready = true;
    }

    public void Free()
    {
        EngineObject.DestroyNow(_picture);
        EngineObject.DestroyNow(Square);
    }
}
