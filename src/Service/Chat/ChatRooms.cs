namespace Service;

/// <summary>The channels for talk and those for invitations.</summary>
internal sealed class ChatRooms
{
    private const int Rooms = 10, LongestText = 200;

    private readonly List<ChatSession> _members = [];

    public static List<Chat.Channel> List() => [.. Enumerable.Range(1, Rooms).Select(number => new Chat.Channel((ulong)number, eBusyState.Normal))];

    public static ChannelUid Choose(ChannelUid preferred) => preferred > 0 && preferred <= Rooms ? preferred : 1;

    /// <summary>What is passed on of a text that somebody wrote.</summary>
    public static string Trim(string text) => text.Trim() is var trimmed && trimmed.Length > LongestText ? trimmed[..LongestText] : trimmed;

    public void Enter(ChatSession member) => _members.Add(member);

    public void Leave(ChatSession member) => _members.Remove(member);

    /// <summary>Who hears what a member says: everybody else in his channel.</summary>
    public IEnumerable<ChatSession> Listeners(ChatSession speaker) =>
        _members.Where(member => member != speaker && member.Kind == speaker.Kind && member.Channel == speaker.Channel);
}
