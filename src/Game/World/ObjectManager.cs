namespace Game;

/// <summary>Every object that lives in the world.</summary>
public sealed partial class ObjectManager : GlobalManager<CharacterManagerSetting>;
