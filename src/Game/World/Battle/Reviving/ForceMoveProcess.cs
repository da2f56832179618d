namespace Game;

/// <summary>Marks who can be moved against its will.</summary>
public partial class ForceMoveProcess : QXComponent;
