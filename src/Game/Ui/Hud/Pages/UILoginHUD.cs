namespace Game;

/// <summary>The page over the scenes before the game; nothing is played there, and so nothing opens it.</summary>
public partial class UILoginHUD : UIBaseBattlePage;
