/*
 * Finds the object's renderers once at the start and sets one of them every frame, the
 * MeshRenderer if there are both, so a change made elsewhere lasts no longer than a frame.
 */
namespace Game;

/// <summary>Shows a mesh in menus only, not while one plays.</summary>
[Waiting("For cut scenes; none needs it yet.")]
public sealed partial class HideObjectInGame : Component
{
    private MeshRenderer? _meshRender;
    private SkinnedMeshRenderer? _skinnedMeshRenderer;

    protected override void OnStarted()
    {
        _meshRender = GetComponent<MeshRenderer>();
        _skinnedMeshRenderer = GetComponent<SkinnedMeshRenderer>();
    }

    protected override void OnFrame()
    {
        Renderer? mesh = _meshRender ? _meshRender : _skinnedMeshRenderer;
        if (mesh) mesh.Enabled = !Global.IsInGame;
    }
}
