namespace Game;

/// <summary>The character dodges.</summary>
public partial class QXCharActionDodge : QXComponent;
