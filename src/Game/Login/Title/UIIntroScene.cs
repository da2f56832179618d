namespace Game;

/// <summary>The film before a new character's first steps. However it ends, the character enters the world.</summary>
public sealed partial class UIIntroScene : UIFilmScene
{
    [Authored] private VideoClip? _videoClip;

    public override void OnClose(bool RightNow)
    {
        Global.AdjustManager.SendTrackEvent(AdjustManagerSetting.CUTSCENE_01_TOKEN);
        base.OnClose(RightNow);
        Global.LoginManager.ReceivedLoginCharacter(true);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Play(_videoClip);
    }
}
