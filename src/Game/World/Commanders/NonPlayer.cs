using TBL.NPCTable;
using TBL.Quest;

namespace Game;

/// <summary>Somebody whom nobody fights: gives quests, keeps a shop, or merely lives there.</summary>
public partial class NonPlayer : Commander, IInteract
{
    /// <summary>The row of this person.</summary>
    public NPC? _tbl_npc;

    /// <summary>What the person offers beside talk.</summary>
    public NpcResponseType ResponseType = NpcResponseType.None;

    /// <summary>The task of the player that leads to this person.</summary>
    public QuestTask? CurQuestTBL { get; private set; }
}
