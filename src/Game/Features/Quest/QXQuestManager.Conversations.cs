namespace Game;

public sealed partial class QXQuestManager
{
    /// <summary>Lets a conversation run in place of whatever screens are open; the callback comes at its end.</summary>
    public void OpenConversationBox(int objectiveID, Action? callback)
    {
        if (objectiveID < 1) return;
        Global.UIManager.MoveTopUI();
        Global.UIManager.OpenUI<UIConversationBox>(false).Live()?.Init(objectiveID, callback);
    }
}
