namespace Game;

/// <summary>What a new character sees before its first steps.</summary>
public partial class UIIntroScene : UIScene
{
    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Unbuilt.Tell();
        Global.LoginManager.ReceivedLoginCharacter(true);
    }
}
