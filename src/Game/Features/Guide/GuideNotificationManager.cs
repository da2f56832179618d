namespace Game;

/// <summary>Notices and red dots that lead the player on.</summary>
public sealed partial class GuideNotificationManager : GlobalManager;
