using TBL.Quest;

namespace Game;

public sealed partial class AutoInteractPropManager
{
    /// <summary>The character collects one thing after the other.</summary>
    public bool IsAutoCollect => Unbuilt.Answer(false);

    /// <summary>Uses what the character has walked to, or walks to the next when it is gone.</summary>
    public void InteractCollect() => Unbuilt.Tell();

    /// <summary>The character gathers whatever is near, until it is told to stop.</summary>
    public void StartAutoCollect() => Unbuilt.Tell();

    public void StopAutoCollect() => Unbuilt.Tell();

    /// <summary>The character has finished with a thing.</summary>
    public void OnInteractActionCallBack() => Unbuilt.Tell();

    /// <summary>The character goes from thing to thing by itself.</summary>
    public bool isAutoCollect => Unbuilt.Answer(false);

    public void FindAndMoveToProp() => Unbuilt.Tell();

    /// <summary>Walks from thing to thing until a task is done.</summary>
    public void SetAutoInteractProp(int quest_id, QuestTask tbl_quest_task) => Unbuilt.Tell();

    public void ClearInfo() => Unbuilt.Tell();
}
