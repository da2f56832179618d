namespace Shared.CharacterModel;

/// <summary>The layer of an animator that a motion belongs to.</summary>
[Wire]
public partial struct MotionLayer
{
    public int motionLayer;
}
