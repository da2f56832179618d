namespace Game;

/// <summary>Quest events from the changes of the server's rows.</summary>
public sealed partial class QXQuestManager : GlobalManager;
