namespace Game;

/// <summary>The visible body of a character.</summary>
public partial class ActorObject : QXAVObject
{
    /// <summary>True while it changes its clothes.</summary>
    public bool IsChangeSkin;

    public CharacterAnimation? _animationModule;

    /// <summary>Called when the body's animator enters a state: full hash, short hash, seconds of the way to it.</summary>
    public Action<int, int, float>? AnimStateChangeCallBack;

    /// <summary>The model's event source.</summary>
    public ActorAnimEvent? GetAnimEvent() => GetComponentInChildren<ActorAnimEvent>();

    /// <summary>True while effects of this body are near enough to be shown.</summary>
    public bool IsInEffectDistance(float ratio) => true;
}
