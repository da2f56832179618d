namespace Shared.CharacterModel;

/// <summary>An animation: its way through space and its events.</summary>
[Wire]
public partial struct Animation
{
    public string Name;
    public int Hash;
    public float Length;
    public CharacterTransform[]? Transforms;
    public AnimationEvent[]? AnimationEvents;
    public MotionLayer motionLayer;
}
