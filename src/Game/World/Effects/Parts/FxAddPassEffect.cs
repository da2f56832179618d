/*
 * Keeps a list of extra draws in step with the active cameras and the active skinned renderers of
 * a body. Init gathers the renderers and StartRender turns the pass on; they may come in either
 * order, as each builds the draws that are possible by then. A looping pass then runs until
 * StopRender, while one that does not loop counts its play time, animates its materials and stops
 * itself at its duration. An info must be ended before it leaves the list, since it owns a
 * material copy and a draw on a camera.
 */
namespace Game;

/// <summary>Draws the body of who made an effect once more, with a material of the effect.</summary>
public sealed partial class FxAddPassEffect : Component
{
    public DrawMoment _cameraEvent = DrawMoment.AfterOpaque;
    public Material? _material;

    /// <summary>Lasts until it is stopped.</summary>
    public bool _isLoop = true;

    /// <summary>Seconds of a play that does not loop.</summary>
    public float _duration = 1;
    public bool _materialAnimationEnable;
    public FxMaterialAnimation _materialAnimation = new();

    private readonly List<SkinnedMeshRenderer> _renderers = [];
    private readonly List<RenderInfo> _renderInfos = [];
    private float _playTime;

    public bool IsStart { get; private set; }

    public void Init(SceneObject? rootObject)
    {
        if (rootObject == null) return;
        ClearRenderInfo();
        _renderers.Clear();
        rootObject.GetComponentsInChildren(_renderers, includeInactive: true);
        if (IsStart) UpdateRenderInfo();
    }

    public void StartRender()
    {
        if (_material == null) return;
        IsStart = true;
        _playTime = 0;
        UpdateRenderInfo();
    }

    public void StopRender()
    {
        IsStart = false;
        ClearRenderInfo();
    }

    /// <summary>Drops what is seen no more, and adds each pair of a camera and a part of the body that is new.</summary>
    public void UpdateRenderInfo()
    {
        // Runs backwards, so that a removal does not shift the entries still to be checked.
        for (var i = _renderInfos.Count - 1; i >= 0; i--)
        {
            if (_renderInfos[i].IsSeen) continue;
            _renderInfos[i].End();
            _renderInfos.RemoveAt(i);
        }
        foreach (var renderer in _renderers)
        {
            if (renderer.Live() is not { ActiveAndEnabled: true } || renderer.Mesh.Live() is not { } mesh) continue;
            for (var i = 0; i < Camera.All.Count; i++)
            {
                var camera = Camera.All[i];
                // The camera must draw the renderer's layer: layer 3 needs bit 3, so a mask of 8
                // passes and 7 does not. IsKnown is asked once for the pair, before its parts are
                // added; asked for each part, it would let only the first one in.
                if (!camera.ActiveAndEnabled || (camera.Layers >> renderer.Owner.Layer & 1) == 0 || IsKnown(renderer, camera)) continue;
                for (var part = 0; part < mesh.Triangles.Length; part++) _renderInfos.Add(new RenderInfo(renderer, camera, _material!, part, _cameraEvent));
            }
        }
    }

    public void ClearRenderInfo()
    {
        foreach (var info in _renderInfos) info.End();
        _renderInfos.Clear();
    }

    public void UpdateMaterialAnimation()
    {
        if (!_materialAnimationEnable || _material == null) return;
        // With a duration of 2 and a play time of 0.5 the animation is read at 0.25.
        foreach (var info in _renderInfos) _materialAnimation.Simulate(info.Material, _duration > 0 ? _playTime / _duration : 1);
    }

    /// <summary>Shows the pass as it is so many seconds after its beginning.</summary>
    public void Simulate(float playTime)
    {
        _playTime = playTime;
        Refresh();
    }

    protected override void OnEnabled()
    {
        if (IsStart) UpdateRenderInfo();
    }

    protected override void OnLateFrame()
    {
        if (!IsStart) return;
        if (!_isLoop) _playTime += Clock.Delta;
        Refresh();
    }

    /// <summary>
    /// IsStart and the play time stay, so OnEnabled can build the draws again and the pass goes on
    /// where it was.
    /// </summary>
    protected override void OnDisabled() => ClearRenderInfo();

    private void Refresh()
    {
        if (!IsStart) return;
        if (_isLoop)
        {
            UpdateRenderInfo();
            return;
        }
        // Comes before the update, so a play that is over adds no draws, and a duration of 0 ends
        // at the first refresh.
        if (_duration <= _playTime)
        {
            StopRender();
            return;
        }
        UpdateRenderInfo();
        UpdateMaterialAnimation();
    }

    private bool IsKnown(SkinnedMeshRenderer renderer, Camera camera)
    {
        foreach (var info in _renderInfos)
            if (ReferenceEquals(info.Renderer, renderer) && ReferenceEquals(info.Camera, camera)) return true;
        return false;
    }
}
