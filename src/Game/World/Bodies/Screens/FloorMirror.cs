using System.Numerics;

namespace Game;

/// <summary>Shows a body once more, upside down in the floor that it stands on.</summary>
internal sealed class FloorMirror
{
    private const float FrontsHidden = 1;

    private readonly List<MirroredRenderer> _pictures = [];
    private Camera? _camera;

    public bool IsShown => _pictures.Count > 0;

    public void Show(ActorObject body, Camera camera, Color tint)
    {
        Hide();
        _camera = camera;
        foreach (var renderer in body.Owner.GetComponentsInChildren<SkinnedMeshRenderer>())
        {
            // The renderer's own has the colours of skin and hair.
            if (renderer.Material == null) continue;
            var material = new Material(renderer.Material);
            material.Set("_TintColor", tint);
            material.Set("_CullMode", FrontsHidden);
            _pictures.Add(new MirroredRenderer(renderer, material, camera));
        }
    }

    /// <summary>Follows the body's present pose.</summary>
    public void Update(float floor)
    {
        var mirror = Matrix4x4.CreateReflection(new Plane(Vector3.UnitY, -floor));
        foreach (var picture in _pictures) picture.Update(mirror);
    }

    public void Hide()
    {
        foreach (var picture in _pictures) picture.End(_camera.Live());
        _pictures.Clear();
    }
}
