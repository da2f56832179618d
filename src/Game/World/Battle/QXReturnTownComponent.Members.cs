namespace Game;

/// <summary>Returns to a town.</summary>
public partial class QXReturnTownComponent : QXComponent;
