namespace Game;

/// <summary>The page over the scenes before the game; nothing is played there.</summary>
public partial class UILoginHUD : UIBaseBattlePage;
