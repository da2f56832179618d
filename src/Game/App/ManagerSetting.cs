namespace Game;

/// <summary>The tunable values of one manager, authored with the root object.</summary>
public abstract class ManagerSetting : Component;
