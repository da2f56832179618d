namespace Game;

/// <summary>The quests that the player pursues, at the edge of the world's page.</summary>
public partial class UIQuestQuickWidget : UIHUD
{
    public List<QuestInfo> questList { get; } = [];

    /// <summary>Does what the chosen quest asks for next.</summary>
    public void SetQuestAction() => Unbuilt.Tell();
}
