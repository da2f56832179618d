/*
 * Tells the shaders how high projected shadows lie while the scene lives, and derives the heights
 * for characters from the ground's. These are computed at each read, so they follow a changed
 * groundColliderHeight at once.
 */
namespace Game;

/// <summary>The heights of a scene's ground and its sound levels.</summary>
public partial class LevelSetting : Component
{
    private const float NoShadows = -1000;

    /// <summary>Shadows and marks on the ground are drawn this high.</summary>
    public float groundEffectHeight = 0.1f;
    public float groundColliderHeight;
    [Waiting("All levels share a mixer.")]
    public AudioMixer? levelAudioMixer;

    public bool IsInitializedGroundCollider { get; private set; }

    /// <summary>
    /// With the ground at 2, characters appear at 2.5, and the limits below are 52 and 1.9.
    /// </summary>
    public float CharacterSpawnHeight => groundColliderHeight + 0.5f;

    public float GroundMaxHeight => groundColliderHeight + 50;

    public float GroundMinHeight => groundColliderHeight - 0.1f;

    public void InitializeGroundCollider()
    {
        Transform.LocalScale = System.Numerics.Vector3.One;
        IsInitializedGroundCollider = true;
    }

    protected override void OnStarted() => ShaderGlobals.Set("_ProjectedShadowHeight", groundEffectHeight);

    protected override void OnDestroyed()
    {
        if (levelAudioMixer.Live() is not null && Global.SoundManager is { } sound) sound.CurrentAudioMixer = sound.defaultAudioMixer;
        // The value is global to the shaders and would outlast this component.
        ShaderGlobals.Set("_ProjectedShadowHeight", NoShadows);
    }
}
