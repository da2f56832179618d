namespace Game;

/// <summary>The game's tables and the records of the character in play.</summary>
public sealed partial class DataManager : GlobalManager<DataManagerSetting>;
