namespace Game;

/// <summary>Which source plays a sound of the interface.</summary>
[Authored]
public partial class SoundInfo
{
    public Soundindex soundindex;
    public AudioSource? soundSource;
}
