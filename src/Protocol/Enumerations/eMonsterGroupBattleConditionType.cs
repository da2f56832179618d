/// <summary>What stirs a group of monsters.</summary>
public enum eMonsterGroupBattleConditionType
{
    None = 0,
    Death = 1,
    Combat = 2,
}
