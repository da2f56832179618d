namespace Game;

/// <summary>Where helpers step up to a fallen character.</summary>
public partial class ReviveCollider : Component;
