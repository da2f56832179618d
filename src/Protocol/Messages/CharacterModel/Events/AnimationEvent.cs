namespace Shared.CharacterModel;

/// <summary>Something that happens during an animation.</summary>
[Wire(0x93385214)]
public partial class AnimationEvent
{
    public string Name;
    public int Hash;
    public float EventTime;
    public int SkillId;
}
