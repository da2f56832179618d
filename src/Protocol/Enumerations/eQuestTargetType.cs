/// <summary>What a quest task is about.</summary>
public enum eQuestTargetType : byte
{
    None = 0,
    Monster = 1,
    Prop = 2,
    Npc = 3,
    UIOpen = 4,
}
