namespace Game;

/// <summary>On which side of a conversation somebody stands.</summary>
public enum PortraitPositionType
{
    None = 0,
    Left = 1,
    Right = 2,
}
