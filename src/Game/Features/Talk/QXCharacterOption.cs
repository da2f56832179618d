namespace Game;

/// <summary>Who speaks from now on.</summary>
public sealed class QXCharacterOption
{
    /// <summary>The text with the speaker's name.</summary>
    public int characterNameId;
    public Sprite? portrait;
    public PortraitPositionType positionType;

    /// <summary>A face that was not there before slides in.</summary>
    public bool move;

    /// <summary>The player's own character speaks, under its own name.</summary>
    public bool isPlayer;
}
