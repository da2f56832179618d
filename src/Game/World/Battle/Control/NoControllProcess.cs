namespace Game;

/// <summary>The character cannot act.</summary>
public partial class NoControllProcess : QXComponent;
