namespace Game;

/// <summary>Plays one of several clips whenever its object is switched on.</summary>
public sealed partial class RandomSound : Component
{
    public AudioClip[] ramdomAudioClips = [];

    public void PlayRandomSound()
    {
        if (ramdomAudioClips.IsNullOrEmpty()) return;
        var source = Owner.EnsureComponent<AudioSource>();
        source.Clip = ramdomAudioClips.Random();
        source.Play();
    }

    protected override void OnEnabled() => PlayRandomSound();
}
