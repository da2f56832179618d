using System.Numerics;

namespace Game;

/// <summary>
/// Paints a material onto what lies in the object's box: x and y of its scale are half the width and height, z half the depth.
/// </summary>
public sealed partial class QXProjectorDecal : Component
{
    private static readonly PropertyId s_matrix = "qx_Projector", s_angle = "_VisibleAngle", s_hasAngle = "VISIBLE_ANGLE";

    public Material? DecalMaterial;

    /// <summary>Turns with the object alone, not with what it hangs on.</summary>
    public bool IgnoreParentRotation;

    /// <summary>One bit for each layer that is painted.</summary>
    public int TargetLayer = -1;

    private Projector? mProjector;
    private Material? mProjectorMaterial;
    private Matrix4x4 mViewProjMtx = Matrix4x4.Identity;

    /// <summary>Leaves only a sector of the mark, so many degrees wide.</summary>
    public void SetAngle(bool IsAngle, float angle)
    {
        if (mProjectorMaterial == null) return;
        mProjectorMaterial.Set(s_angle, angle);
        mProjectorMaterial.Set(s_hasAngle, IsAngle ? 1 : 0);
    }

    public void ClearProjector()
    {
        if (mProjector) EngineObject.DestroyNow(mProjector.Owner);
        EngineObject.DestroyNow(mProjectorMaterial);
        (mProjector, mProjectorMaterial) = (null, null);
    }

    /// <summary>Makes the projector an object of its own, since it stands back from the mark by the depth of the box.</summary>
    public void CreateProjector()
    {
        mProjector = new SceneObject("Projector") { Layer = Owner.Layer }.AddComponent<Projector>();
        if (DecalMaterial) mProjectorMaterial = new Material(DecalMaterial);
        mProjector.Material = mProjectorMaterial;
        UpdateProjectorProperty();
    }

    /// <summary>Places the projector so that its box is the object's.</summary>
    public void UpdateProjectorProperty()
    {
        if (mProjector == null) return;
        var scale = Transform.WorldScale;
        var rotation = IgnoreParentRotation ? Transform.LocalRotation : Transform.WorldRotation;
        mProjector.Transform.SetPositionAndRotation(Transform.Position, rotation);
        mProjector.OrthographicSize = scale.Y;
        mProjector.AspectRatio = scale.Y == 0 ? 1 : scale.X / scale.Y;
        mProjector.Near = 0.1f;
        mProjector.IgnoredLayers = ~TargetLayer;
        if (scale.Z != 0)
        {
            mProjector.Far = 2 * scale.Z;
            mProjector.Transform.Position -= mProjector.Transform.Forward * (scale.Z + mProjector.Near);
        }
        mProjector.Material = mProjectorMaterial;
        mViewProjMtx = mProjector.Matrix;
        mProjectorMaterial.Live()?.Set(s_matrix, mViewProjMtx);
    }

    protected override void OnCreated()
    {
        ClearProjector();
        CreateProjector();
    }

    protected override void OnEnabled() => mProjector.Live()?.Owner.SetActive(true);

    protected override void OnLateFrame()
    {
        if (!Transform.HasChanged) return;
        UpdateProjectorProperty();
        Transform.HasChanged = false;
    }

    protected override void OnDisabled() => mProjector.Live()?.Owner.SetActive(false);

    protected override void OnDestroyed() => ClearProjector();
}
