/// <summary>The side of the skill page on which a skill stands.</summary>
public enum eCharacterPostureType : byte
{
    None = 0,
    Attack = 1,
    Defence = 2,
}
