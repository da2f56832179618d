namespace Game;

/// <summary>Marks operations that begin with the scene.</summary>
public partial class AutoStartTrigger : TriggerBase;
