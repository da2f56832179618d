using Engine.UI;

namespace Game;

public sealed partial class UIManager
{
    /// <summary>When a key last answered a window. What it uncovers or brings up waits for a press of its own.</summary>
    internal double AnsweredTime { get; set; } = double.NegativeInfinity;

    /// <summary>Goes to the first field that a tap could reach; from there, the same key goes on to the next.</summary>
    public void BeginToWrite()
    {
        if (!IsWorldInFront) Scenes.FindComponents<InputField>().Find(static field => field.IsInReach).Live()?.Activate();
    }
}
