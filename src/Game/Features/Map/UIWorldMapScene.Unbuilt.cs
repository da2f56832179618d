namespace Game;

/// <summary>All chapters and towns of the world.</summary>
public partial class UIWorldMapScene : UIScene;
