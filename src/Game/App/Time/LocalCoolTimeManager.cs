namespace Game;

/// <summary>Cool-downs that only the client keeps.</summary>
public sealed partial class LocalCoolTimeManager : GlobalManager;
