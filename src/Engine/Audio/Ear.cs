namespace Engine;

/// <summary>Sounds are heard from here while it is active, not from the main camera: what happens on a stage lies far from that. Of several the last one counts.</summary>
public sealed partial class Ear : Component
{
    protected override void OnEnabled() => Host.Current.Audio.Ears.Add(Transform);

    protected override void OnDisabled() => Host.Current.Audio.Ears.Remove(Transform);
}
