using System.Numerics;
using Engine.Backend;

namespace Engine;

/// <summary>Finds the pictures that stand in for tiles of ground, and draws those that are missing before the next frame.</summary>
internal sealed class GroundPictures
{
    private readonly List<(GroundPicture Picture, Matrix4x4 World, LightPick Lights)> _missing = [];

    /// <summary>Those of places that were left are free to go, and their pictures with them.</summary>
    private readonly List<WeakReference<Mesh>> _tiles = [];
    private readonly View _view = new() { Clear = ClearKind.Color, HasAir = false };
    private Vector3 _sun;

    /// <summary>Null until the picture is drawn; the tile itself has to be shown once more.</summary>
    public GroundPicture? Find(Renderer renderer, Mesh tile, View view, LightPick lights)
    {
        var world = renderer.Transform.WorldMatrix;
        var sun = Light.Sun.Live() is { } shining ? -shining.Transform.Forward : Vector3.UnitY;
        if (!IsSame(sun, _sun)) BeginAnew(sun);
        // Tiles are turned by quarters, and each turn brings the light from another side.
        sun = Vector3.Transform(sun, Quaternion.Conjugate(renderer.Transform.WorldRotation));
        foreach (var known in tile.Pictures)
            if (known.IsSmall == view.IsSmall && IsSame(known.Sun, sun)) return known.Ready ? known : null;
        var picture = new GroundPicture(tile, renderer.SharedMaterial!, sun, view.IsSmall);
        if (tile.Pictures.Count == 0) _tiles.Add(new WeakReference<Mesh>(tile));
        tile.Pictures.Add(picture);
        _missing.Add((picture, world, lights));
        return null;
    }

    public void Draw(IGraphics graphics, LightSet lights)
    {
        if (_missing.Count == 0) return;
        _view.Lights = lights.Values;
        foreach (var (picture, world, sun) in _missing) picture.Draw(graphics, _view, world, sun);
        _missing.Clear();
    }

    private static bool IsSame(Vector3 sun, Vector3 other) => Vector3.DistanceSquared(sun, other) < 0.01f;

    /// <summary>Another place's sun shines: none of the pictures is right any more.</summary>
    private void BeginAnew(Vector3 sun)
    {
        _sun = sun;
        foreach (var known in _tiles)
            if (known.TryGetTarget(out var tile)) tile.FreePictures();
        _tiles.Clear();
        _missing.Clear();
    }
}
