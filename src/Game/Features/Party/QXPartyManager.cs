namespace Game;

/// <summary>The party and its room.</summary>
public sealed partial class QXPartyManager : GlobalManager;
