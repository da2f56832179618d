namespace Game;

/// <summary>The lobby of the crimson battle.</summary>
public partial class UIPVPCrimsonBattleScene : UIScene
{
    /// <summary>Forgets the opponents that were offered.</summary>
    public static void ResetRefresh() => Unbuilt.Tell();
}
