namespace DB.game.friend;

/// <summary>The friends of a character and the requests that wait for an answer.</summary>
[Wire(0x39B00E2B), Owner("character_uid")]
public partial class Friends : RecordSet<Friends>
{
    public t_friend_info friend_info;
    public List<t_friend> friend_list;
    public List<t_friend_invite> friend_invite_list;
    public List<t_friend_accept> friend_accept_list;
}
