namespace Game;

/// <summary>Stands and waits.</summary>
public partial class IdleProcess : QXComponent;
