using Engine.UI;

namespace Game;

/// <summary>The quests that the player pursues, at the edge of the world's page.</summary>
public partial class UIQuestQuickWidget : UIHUD
{
    public List<QuestInfo> questList { get; } = [];

    /// <summary>Does what the chosen quest asks for next.</summary>
    public void SetQuestAction() => Unbuilt.Tell();

    /// <summary>Makes room for the menu.</summary>
    public void OnChangeVisibleQuickMenu(bool visible) => Unbuilt.Tell();

    /// <summary>The character pursues no quest by itself any more.</summary>
    public void AutoQuestModeOff() => Unbuilt.Tell();

    public bool HasQuestInfo(int questID) => Unbuilt.Answer(false);

    /// <summary>Where a quest stands in the list.</summary>
    public Rect? GetContainerRectTrans(int questID) => Unbuilt.Answer<Rect?>(null);
}
