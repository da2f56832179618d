namespace Shared.CharacterModel;

/// <summary>A state of an animator and the motion it plays.</summary>
[Wire]
public partial struct StateValue
{
    public int StateHash;
    public string StateName;
    public int MotionHash;
    public string MotionName;
    public int MotionLayer;
    public float MotionLength;
}
