namespace Game;

/// <summary>What the sign over somebody's head says of the player's quests.</summary>
public enum QuestState
{
    None = -1,
    Acceptability = 0,
    Ongoing = 1,
    Completion = 2,
    NpcConversation = 3,
}
