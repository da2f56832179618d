namespace Game;

/// <summary>What the client knows of its channel of one kind.</summary>
/// <param name="joinedMessage">Tells the player which channel it is when he chose it.</param>
internal sealed class ChatSession(eChatType kind, int joinedMessage)
{
    public eChatType Kind => kind;

    public int JoinedMessage => joinedMessage;

    public List<Chat.Channel> Channels { get; set; } = [];

    public ulong Uid { get; set; }

    /// <summary>When the channel last showed life, by the server's clock.</summary>
    public DateTime PingTime { get; set; } = NetworkDevice.Now;

    public ChatServer? Server { get; set; }

    /// <summary>The last join; lines that are written meanwhile wait for it.</summary>
    public Task Joining { get; set; } = Task.CompletedTask;

    /// <summary>Counts joins and leaves, so that a join that was overtaken can tell.</summary>
    public int Turn { get; set; }
}
