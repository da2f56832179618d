namespace Game;

/// <summary>The page over a town.</summary>
public partial class UITownHUD : UIBaseBattlePage
{
    public override void OnGameStart()
    {
        Owner.SetActive(true);
        RestoreFromForceHidden();
    }
}
