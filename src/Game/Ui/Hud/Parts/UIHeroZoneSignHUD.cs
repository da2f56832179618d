namespace Game;

/// <summary>The sign of a dungeon for heroes.</summary>
public partial class UIHeroZoneSignHUD : ZoneSign;
