namespace Game;

/// <summary>Marks operations for those who enter the level.</summary>
[Waiting("The service knows the triggers of a level.")]
public partial class LevelEnterTrigger : TriggerBase;
