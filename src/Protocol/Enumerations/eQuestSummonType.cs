/// <summary>What a quest event calls up.</summary>
public enum eQuestSummonType : byte
{
    None = 0,
    Monster = 1,
    Prop = 2,
    Npc = 3,
}
