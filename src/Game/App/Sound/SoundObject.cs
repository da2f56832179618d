using System.Numerics;

namespace Game;

/// <summary>Leads the object's sound to its part of the mix, and softens effects that play between the camera and the player.</summary>
public partial class SoundObject : Component
{
    private const float LowestNearVolume = 0.5f;

    public bool isSurroundEffect = true;
    public AudioMixerGroupType audioMixerGroupType;

    public virtual void SetAudioMixerGroup(AudioMixerGroupType mixerGroupType)
    {
        audioMixerGroupType = mixerGroupType;
        UpdateAudioMixerGroup();
    }

    /// <summary>Says whether an effect belongs to what happens around the player; music and ambience ignore it.</summary>
    public void SetSurroundEffect(bool isSurroundEffect)
    {
        if (audioMixerGroupType != AudioMixerGroupType.Effect) return;
        this.isSurroundEffect = isSurroundEffect;
        if (GetComponent<AudioSource>() is { } source) source.Volume = isSurroundEffect ? GetNearCorrectVolume() : 1;
        UpdateAudioMixerGroup();
    }

    public void UpdateAudioMixerGroup()
    {
        if (Global.SoundManager is { } manager && GetComponent<AudioSource>() is { } source)
            source.Group = manager.GroupOf(audioMixerGroupType, isSurroundEffect);
    }

    /// <summary>1, or less for a sound that is nearer to the camera than the player is; half volume at the least.</summary>
    public float GetNearCorrectVolume()
    {
        var camera = Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.CameraMan.Live()?.Transform.Position;
        var player = OwnPlayer.Current?.Transform.Position;
        return camera is null || player is null ? 1 : CorrectVolume(camera.Value, player.Value, Transform.Position);
    }

    public static float CorrectVolume(Vector3 camera, Vector3 player, Vector3 sound)
    {
        var toPlayer = Vector3.Distance(camera, player);
        var toSound = Vector3.Distance(camera, sound);
        return toPlayer <= toSound ? 1 : MathF.Max(LowestNearVolume, toSound / toPlayer);
    }

    /// <summary>As soon as it wakes, since its source plays from then on.</summary>
    protected override void OnEnabled() => SetAudioMixerGroup(audioMixerGroupType);
}
