namespace Game;

/// <summary>A screen that enters its page as soon as it is open. Nothing opens it: guardians have their own.</summary>
public partial class UIPetScene : UIScene
{
    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        OnEnterPage(null);
    }
}
