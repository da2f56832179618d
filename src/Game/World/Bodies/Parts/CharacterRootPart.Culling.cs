using System.Numerics;

namespace Game;

// Watches whether the character can be seen and how far away it is.
public sealed partial class CharacterRootPart
{
    private readonly float[] _layerCullDistance = new float[32];
    private Commander? commander;
    private bool forceHide;

    /// <summary>Whether the character is told when it enters and leaves the picture.</summary>
    public bool UpdateRenderCuller
    {
        get;
        set
        {
            field = value;
            if (!value) return;
            if (Camera.Main is { } camera) camera.LayerDistances.CopyTo(_layerCullDistance, 0);
            else Array.Fill(_layerCullDistance, float.MaxValue);
            commander = Owner.Live()?.GetComponentInParent<Commander>();
        }
    }

    /// <summary>Hides the character, also what it puts on later, until it is told otherwise.</summary>
    public void HideForce(bool enable)
    {
        forceHide = enable;
        UpdateForceHide();
    }

    private void UpdateForceHide() => Owner.Live()?.VisibleSkin(!forceHide);

    private void RenderCullerUpdate()
    {
        if (!UpdateRenderCuller || Owner.Live() is not { } body || Camera.Main is not { } camera) return;
        var distance = Vector3.Distance(camera.Transform.Position, body.TF.Position);
        var farthest = _layerCullDistance[(int)body._layer];
        var isInPicture = distance <= camera.Far && (farthest <= 0 || distance <= farthest) && IsOnScreen(camera, camera.WorldToScreen(body.TF.Position));
        if (isInPicture && forceHide) UpdateForceHide();

        var isVisible = isInPicture && !forceHide;
        if (commander) commander.IsRender = isVisible;
        if (isVisible && farthest > 0) ForEach(distance / farthest, static (effector, share) => SetDetail(effector, share));
    }

    /// <summary>Who stands far away is drawn with less effort.</summary>
    private static void SetDetail(MaterialEffector effector, float share)
    {
        if (effector.Renderer is not SkinnedMeshRenderer skin) return;
        skin.BonesPerVertex = share > 0.8f ? 1 : share > 0.5f ? 2 : 4;
        effector.UseBumpmap(share <= 0.8f);
    }
}
