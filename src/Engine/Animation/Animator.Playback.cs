namespace Engine;

/// <summary>States are named by the hash of their name or whole path; unknown ones are ignored.</summary>
public sealed partial class Animator
{
    public bool HasState(int stateHash, int layer = 0) => LayerAt(layer)?.Layer.Find(stateHash) != null;

    /// <summary>Switches at the next evaluation, in this frame as a rule, without a cross-fade.</summary>
    /// <param name="normalizedTime">0 is the state's beginning, 1 its end.</param>
    public void Play(int stateHash, int layer = 0, float normalizedTime = 0) => Ask(stateHash, layer, normalizedTime, 0, false);

    /// <summary>Fades over so many seconds.</summary>
    /// <param name="normalizedTime">Where the state begins; without it a looping state that plays already is left alone.</param>
    public void FadeInSeconds(int stateHash, float seconds, int layer = 0, float? normalizedTime = null) =>
        Ask(stateHash, layer, normalizedTime, seconds, false);

    /// <summary>Fades over a share of the playing state's length.</summary>
    /// <param name="normalizedTime">As for <see cref="FadeInSeconds"/>.</param>
    public void Fade(int stateHash, float share, int layer = 0, float? normalizedTime = null) =>
        Ask(stateHash, layer, normalizedTime, share, true);

    public StateInfo CurrentState(int layer = 0) => LayerAt(layer)?.Current ?? default;

    /// <summary>All zero unless a cross-fade runs.</summary>
    public StateInfo NextState(int layer = 0) => LayerAt(layer)?.Next ?? default;

    public bool InFade(int layer = 0) => LayerAt(layer)?.InFade ?? false;

    public FadeInfo CurrentFade(int layer = 0) => LayerAt(layer)?.Fade ?? default;

    /// <summary>The clips of the current state that are heard at present, in their order.</summary>
    public ReadOnlySpan<AnimationClip> CurrentClips(int layer = 0) => LayerAt(layer) is { } player ? player.CurrentClips : [];

    public ReadOnlySpan<AnimationClip> NextClips(int layer = 0) => LayerAt(layer) is { } player ? player.NextClips : [];

    public List<T> GetBehaviours<T>() where T : class => [.. _layers.SelectMany(layer => layer.Behaviours).OfType<T>()];

    private void Ask(int stateHash, int layer, float? startAt, float fade, bool fadeIsShare)
    {
        if (LayerAt(layer) is not { } player || player.Layer.Find(stateHash) is not { } state) return;
        if (startAt is null && state.Loops && player.Leads(state)) return;
        player.Play(new StateRequest(state, startAt ?? 0, fade, fadeIsShare));
    }

    private LayerPlayer? LayerAt(int layer)
    {
        if (_layers.Length == 0) SetUp();
        return (uint)layer < (uint)_layers.Length ? _layers[layer] : null;
    }
}
