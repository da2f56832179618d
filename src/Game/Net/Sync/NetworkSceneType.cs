namespace Game;

/// <summary>What of a character is kept the same on all clients.</summary>
public enum NetworkSceneType
{
    Transform = 0,
}
