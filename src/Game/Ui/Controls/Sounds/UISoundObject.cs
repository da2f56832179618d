namespace Game;

/// <summary>One sound of the interface, which goes away when it has ended. Of several alike that begin at once one is heard.</summary>
public sealed partial class UISoundObject : SoundObject
{
    private AudioSource? soundSource;

    public void Play(AudioClip? clip)
    {
        if (clip == null)
        {
            EngineObject.Destroy(Owner);
            return;
        }
        isSurroundEffect = false;
        soundSource = Owner.AddComponent<AudioSource>();
        soundSource.Clip = clip;
        SetAudioMixerGroup(AudioMixerGroupType.Effect);
        if (Global.SoundManager is { } manager) manager.UIFXPlay(soundSource);
        else soundSource.Play();
    }

    public void Stop()
    {
        if (soundSource) soundSource.Stop();
        EngineObject.Destroy(Owner);
    }

    protected override void OnFrame()
    {
        if (soundSource && !soundSource.IsPlaying) EngineObject.Destroy(Owner);
    }
}
