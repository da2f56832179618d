namespace Game;

internal static class AnimatorExtension
{
    /// <summary>
    /// Plays a state and waits for its end: <c>yield return _animator.PlayOut(s_open);</c> Over at once without an animator, without the
    /// state, or while it is hidden, so that nobody waits for ever.
    /// </summary>
    public static Wait PlayOut(this Animator? animator, int state)
    {
        if (animator.Live() is not { } player || !player.Owner.Active || !player.HasState(state)) return Wait.Seconds(0);
        player.Play(state);
        player.Evaluate(0);
        return Wait.While(() => player && player.Enabled && player.Owner.Active && IsPlaying(player.CurrentState(), state));
    }

    private static bool IsPlaying(StateInfo now, int state) => (now.NameHash == state || now.PathHash == state) && now.NormalizedTime < 1;
}
