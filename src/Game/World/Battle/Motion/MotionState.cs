namespace Game;

/// <summary>A behaviour of an animation's state that knows its character.</summary>
public abstract partial class MotionState : StateBehaviour
{
    protected Commander? _ownerCharacter;

    public virtual void Initialize(Commander ownerCharacter) => _ownerCharacter = ownerCharacter;

    public virtual void OnDisconnectHandler() => _ownerCharacter = null;
}
