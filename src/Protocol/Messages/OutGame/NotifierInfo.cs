namespace OutGame;

/// <summary>Whether a friend or a member of the guild is online.</summary>
[Wire(0x1D85F688)]
public partial class NotifierInfo
{
    public CharacterUid character_uid;
    public eOnlineState state;
}
