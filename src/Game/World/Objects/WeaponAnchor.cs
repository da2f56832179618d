namespace Game;

/// <summary>The place of a weapon on a body.</summary>
[Waiting("For bodies; none needs it yet.")]
public partial class WeaponAnchor : DummyBase
{
    public string? anchorName;
}
