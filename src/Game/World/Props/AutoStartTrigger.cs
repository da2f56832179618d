namespace Game;

/// <summary>Marks operations that begin with the scene.</summary>
[Waiting("The service knows the triggers of a level.")]
public partial class AutoStartTrigger : TriggerBase;
