using DB.game;

namespace Game;

public sealed partial class QXQuestManager
{
    /// <summary>Begins with the quests of a character.</summary>
    public void Init(List<t_quest> quests) => Unbuilt.Tell();
}
