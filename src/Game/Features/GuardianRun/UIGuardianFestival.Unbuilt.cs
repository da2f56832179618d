namespace Game;

/// <summary>The runners of a race, and the bets on them.</summary>
public partial class UIGuardianFestival : UIScene
{
    public void SetTab(int tab, bool force) => Unbuilt.Tell();
}
