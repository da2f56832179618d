namespace Game;

/// <summary>The sign of an ordinary area.</summary>
public partial class UIZoneSignHUD : ZoneSign;
