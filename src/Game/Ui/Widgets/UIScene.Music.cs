namespace Game;

public partial class UIScene
{
    /// <summary>Makes the screen's own music the current one, if it has any.</summary>
    public void PlayBGM() => BgmSound.PlayBGM(BgmSoundObject);

    /// <summary>The music comes back too, unless there is silence.</summary>
    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        if (BgmSound.Instance) PlayBGM();
    }
}
