namespace Game;

/// <summary>The lobby of the crimson battle.</summary>
public partial class UIPVPCrimsonBattleScene : UIScene;
