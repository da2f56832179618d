/// <summary>What a passive skill makes possible.</summary>
public enum ePassiveOpenSkillType : byte
{
    None = 0,
    Evade = 1,
    Sprint = 2,
}
