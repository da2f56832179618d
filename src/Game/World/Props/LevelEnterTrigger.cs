namespace Game;

/// <summary>Marks operations for those who enter the level.</summary>
public partial class LevelEnterTrigger : TriggerBase;
