namespace Game;

/// <summary>One message of a line.</summary>
public sealed class MessageText
{
    public string text = "Message";

    /// <summary>Seconds to show it.</summary>
    public float lifeTime = 3;
    public float elapsedTime;

    /// <summary>What the sender wished; messages are shown steadily.</summary>
    public float blinkCycleTime;
}
