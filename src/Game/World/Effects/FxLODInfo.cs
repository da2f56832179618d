namespace Game;

/// <summary>How one object of an effect is shown at one level of detail.</summary>
[Authored]
public partial class FxLODInfo
{
    public int lod;
    public Transform? child;
    public Particles? particleSystem;

    /// <summary>The entry counts; otherwise the object is shown as at level 0.</summary>
    public bool isApplyLOD;
    public bool isActive = true;

    /// <summary>The share of the template's particles.</summary>
    public float particleCountRatio = 1;

    public FxLODInfo() { }

    /// <summary>Shows the object as it is now.</summary>
    public FxLODInfo(Transform child, int lod) =>
        (this.child, this.lod, isActive, particleSystem) = (child, lod, child.Owner.ActiveSelf, child.GetComponent<Particles>());
}
