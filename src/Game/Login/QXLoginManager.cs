namespace Game;

/// <summary>The way from the program's start to the character list.</summary>
public sealed partial class QXLoginManager : GlobalManager<QXLoginManagerSetting>;
