namespace Game;

/// <summary>Whatever lives in the world.</summary>
public partial class QXObject : Component;
