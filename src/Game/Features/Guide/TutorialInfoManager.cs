namespace Game;

/// <summary>Which tutorials were done, and the one that runs.</summary>
public sealed partial class TutorialInfoManager : GlobalManager;
