/*
 * Keeps a mirrored copy of a skinned renderer in a camera's draw list, which is hooked in once and
 * refilled by each Update until End removes it.
 */
using System.Numerics;

namespace Game;

/// <summary>The mirrored picture of one renderer.</summary>
internal sealed class MirroredRenderer
{
    private readonly SkinnedMeshRenderer _renderer;
    private readonly Material _material;
    private readonly Mesh _mesh = new();
    private readonly RecordedDraws _draws = new();

    /// <param name="material">Its own copy.</param>
    public MirroredRenderer(SkinnedMeshRenderer renderer, Material material, Camera camera)
    {
        (_renderer, _material) = (renderer, material);
        camera.Add(DrawMoment.BeforeTransparent, _draws);
    }

    public void Update(in Matrix4x4 mirror)
    {
        _draws.Clear();
        if (_renderer == null || !_renderer.ActiveAndEnabled) return;
        _renderer.Bake(_mesh);
        // World first, then mirror: with the floor at -100, a point at height -98 is drawn at
        // -102.
        _draws.Draw(_mesh, _renderer.Transform.WorldMatrix * mirror, _material);
    }

    public void End(Camera? camera)
    {
        // The camera may be gone already; material and mesh belong to this object and are
        // destroyed regardless.
        if (camera) camera.Remove(_draws);
        EngineObject.DestroyNow(_material);
        EngineObject.DestroyNow(_mesh);
    }
}
