namespace Game;

/// <summary>The place of a weapon on a body.</summary>
public partial class WeaponAnchor : DummyBase
{
    public string? anchorName;
}
