/*
 * Shows facts about one other player and offers to look at, whisper to, befriend or invite him.
 * Show has to come first, since it stores the player and binds each button anew. The actions pass
 * through Then, which closes the popup before it acts, so Whisper and TellInvited read the name
 * from the stored player after the popup was told to close.
 */
using Engine.Text;
using Engine.UI;
using MultiGame;
using UIExtension;

namespace Game;

/// <summary>What one can do with another player who stands there.</summary>
public sealed partial class UIMetPlayerPopup : UIPopup
{
    private const int GuildAsked = 917000903;

    [Authored] private PlayerRow _player = null!;
    [Authored] private Button _btnLook = null!;
    [Authored] private Button _btnWhisper = null!;
    [Authored] private Button _btnFriend = null!;
    [Authored] private Button _btnGuild = null!;

    private NetPlayer _other = new();

    public void Show(NetPlayer other)
    {
        _other = other;
        // A guild_uid of 0 counts as no guild even when guild_info is there; the null also decides
        // below whether an invitation is offered.
        var guild = other.guild_info is { } info && info.guild_uid != 0 ? info.guild_name : null;
        _player.Show(new PlayerFacts(other.CharacterUID, other.name, (eCharacterClassType)other.tblID, other.level) { BattlePower = other.CharacterInfo.BattlePower, Guild = guild });
        _btnLook.Offer(true, Then(() => OtherCharacterProfileManager.ShowOtherCharacterProfile(other.CharacterUID, null, null)));
        _btnWhisper.Offer(true, Then(Whisper));
        _btnFriend.Offer(FriendManager.GetFriend(other.CharacterUID) == null, Then(() => FriendManager.RequestFriendByUID(other.CharacterUID, null)));
        _btnGuild.Offer(guild is null && GuildManager.IsOfficer(), Then(() => GuildManager.GuildInviteByUid(other.CharacterUID, TellInvited)));
    }

    private Action Then(Action act) => () =>
    {
        OnClose(true);
        act();
    };

    private void Whisper() =>
        Global.ChatManager.FindPlayer(_other.name, static partner => Global.UIManager.GetOrOpenWidget<UIChattingWidget>()?.OpenWhisperUser(partner)).LeaveRunning();

    private void TellInvited(bool isAsked)
    {
        if (isAsked) Global.UIManager.OpenMsgPopup(GuildAsked, null, null, Markup.Plain(_other.name));
    }
}
