namespace Game;

/// <summary>Whether a content is there for the player.</summary>
public enum ContentsOpenStatus
{
    NotOpen = 0,
    AlreadyOpen = 1,
    NewOpen = 2,
}
