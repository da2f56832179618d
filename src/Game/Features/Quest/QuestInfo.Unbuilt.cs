using DB.game;

namespace Game;

/// <summary>A quest that the player pursues or is offered.</summary>
public partial class QuestInfo
{
    public t_quest? quest;

    public bool IsAccepted { get; set; }
}
