namespace Game;

/// <summary>Plays the sound of an effect each time the effect appears; the same clip never twice at once.</summary>
public sealed partial class UIFXSound : Component
{
    private AudioSource? audioSource;

    /// <summary>The sound has been played, or suppressed, since the object appeared.</summary>
    public bool IsSet { get; set; }

    /// <summary>Keeps silent until the object appears again.</summary>
    public void SetPlayIgnore()
    {
        if (audioSource) audioSource.Enabled = false;
        IsSet = true;
    }

    protected override void OnCreated()
    {
        audioSource = GetComponent<AudioSource>();
        if (audioSource) audioSource.PlayOnActivation = false;
        else Enabled = false;
    }

    protected override void OnFrame()
    {
        if (IsSet) return;
        IsSet = true;
        Global.SoundManager?.UIFXPlay(audioSource);
    }

    protected override void OnDisabled()
    {
        IsSet = false;
        if (audioSource) audioSource.Enabled = true;
    }
}
