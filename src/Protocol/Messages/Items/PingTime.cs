namespace MultiGame;

/// <summary>How long a message to a player takes.</summary>
[Wire]
public partial struct PingTime
{
    public CharacterUid characterUid;
    public long elapsedMS;
}
