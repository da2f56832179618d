namespace Service;

/// <summary>The channels for talk and those for invitations; each guild has one of its own.</summary>
internal sealed class ChatRooms
{
    private const int Rooms = 10, MostInRoom = 100, ManyInRoom = 60;

    /// <summary>A line of a hundred characters, each of which may stand in marks of the client.</summary>
    private const int LongestText = 1000;

    private readonly List<ChatSession> _members = [];

    public List<Chat.Channel> List(eChatType kind) => [.. Enumerable.Range(1, Rooms).Select(number => new Chat.Channel((ulong)number, StateOf(kind, (ulong)number)))];

    /// <summary>The preferred channel, or the first with room; a channel that is full takes nobody.</summary>
    public ChannelUid Choose(eChatType kind, ChannelUid preferred)
    {
        if (preferred > 0 && preferred <= Rooms) return StateOf(kind, preferred) != eBusyState.Deny ? preferred : 0;
        return List(kind).Find(static channel => channel.State != eBusyState.Deny).ChannelUid;
    }

    /// <summary>What is passed on of a text that somebody wrote.</summary>
    public static string Trim(string text) => text.Trim() is var trimmed && trimmed.Length > LongestText ? trimmed[..LongestText] : trimmed;

    /// <summary>A guild's channel is left for the same one when the client comes anew.</summary>
    public void Enter(ChatSession member)
    {
        if (member.Kind == eChatType.Guild) _members.Find(earlier => earlier.Player == member.Player && earlier.Kind == member.Kind)?.Leave();
        _members.Add(member);
    }

    public void Leave(ChatSession member) => _members.Remove(member);

    /// <summary>Who hears what a member says: everybody else in his channel.</summary>
    public IEnumerable<ChatSession> Listeners(ChatSession speaker) =>
        _members.Where(member => member != speaker && member.Kind == speaker.Kind && member.Channel == speaker.Channel && member.IsWelcome);

    private eBusyState StateOf(eChatType kind, ChannelUid channel) => _members.Count(member => member.Kind == kind && member.Channel == channel) switch
    {
        >= MostInRoom => eBusyState.Deny,
        >= ManyInRoom => eBusyState.Busy,
        _ => eBusyState.Normal,
    };
}
