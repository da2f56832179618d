using TBL.Quest;

namespace Game;

public partial class NonPlayer
{
    /// <summary>Whether a task of the player leads to the person with this number.</summary>
    public static bool IsQuest(int networkId) => false;

    /// <summary>The task of the player that leads to the person with this number.</summary>
    public static QuestTask? GetQuest(int networkId) => null;

    public int GetNetworkSceneID() => NetworkSceneId;

    public void OnInteract(int ID) => Unbuilt.Tell();

    /// <summary>Looks up anew which quests concern this person.</summary>
    public void UpdateAcceptedQuestList() => Unbuilt.Tell();

    public void OnInteractTriggerEnter(Collider other) => Unbuilt.Tell();

    public void OnInteractTriggerStay(Collider other) => Unbuilt.Tell();

    public void OnInteractTriggerExit(Collider other) => Unbuilt.Tell();
}
