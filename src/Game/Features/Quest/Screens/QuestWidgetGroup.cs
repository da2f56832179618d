namespace Game;

/// <summary>Which quests the tracker shows.</summary>
public enum QuestWidgetGroup
{
    None = -1,

    /// <summary>Those that the player has accepted.</summary>
    Progress = 0,

    /// <summary>Those that somebody in the zone offers.</summary>
    NotProgress = 1,
}
