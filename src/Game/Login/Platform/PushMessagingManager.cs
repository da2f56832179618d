namespace Game;

/// <summary>Messages that the phone's system would deliver; a desktop has none.</summary>
public sealed partial class PushMessagingManager : GlobalManager;
