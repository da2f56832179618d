using MultiGame;

namespace Game;

/// <summary>What a world object is made from.</summary>
public interface IObjectInfo
{
    int GetNetworkSceneID();

    eObjectType GetObjectType();

    /// <summary>The row in the table of its kind.</summary>
    int GetTblID();

    /// <summary>The animation controller, or empty for the body's own.</summary>
    string GetControllerPath();
}
