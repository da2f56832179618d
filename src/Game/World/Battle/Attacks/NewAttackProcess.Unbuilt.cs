namespace Game;

/// <summary>Attacks.</summary>
public partial class NewAttackProcess : QXComponent;
