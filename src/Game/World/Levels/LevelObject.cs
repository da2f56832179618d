namespace Game;

/// <summary>Plays the effects that belong to a thing in the scene whenever it is shown.</summary>
[Waiting("The service brings the monsters.")]
public partial class LevelObject : Component
{
    [Authored] private List<FxRoot> _fxRoots = [];

    /// <summary>Begins all effects anew.</summary>
    public virtual void Play()
    {
        foreach (var effect in _fxRoots)
        {
            if (!effect) continue;
            effect.Stop();
            effect.Owner.SetActive(true);
            effect.Play();
        }
    }

    protected override void OnEnabled() => Play();
}
