namespace Game;

/// <summary>Picks how a character passes its time while it stands about.</summary>
public sealed partial class PeaceIdle : MotionState
{
    private const int Event = 2;

    /// <summary>How often it is the rarest of the ways, in percent.</summary>
    public int eventWeight = 50;

    protected override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        if (_ownerCharacter == null)
        {
            Log.Warning("PeaceIdle::OnStateEnter _ownerCharacter is null");
            _ownerCharacter = animator.GetComponentInParent<Commander>();
        }
        var variation = Random.Shared.Next(100) < eventWeight ? Event : Random.Shared.Next(Event);
        _ownerCharacter.Live()?.Anim?.SetAnimatorInteger(CharacterAnimatorHash.PeaceIdleIndex, variation);
    }
}
