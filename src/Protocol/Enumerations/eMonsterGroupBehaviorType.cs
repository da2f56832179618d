/// <summary>What a stirred group does.</summary>
public enum eMonsterGroupBehaviorType : byte
{
    None = 0,
    Death = 1,
    Combat = 2,
}
