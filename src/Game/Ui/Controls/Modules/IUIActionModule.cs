namespace Game;

/// <summary>Hands named messages of list items to whoever handles them.</summary>
public interface IUIActionModule
{
    void MessageCallback(string key, object[] args);

    void Clear();
}
