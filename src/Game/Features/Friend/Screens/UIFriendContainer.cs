/*
 * Shows one player in a row of the friends page, in one of four forms: friend, recommended
 * stranger, request sent or request received. Each form fills the player's facts, turns on its own
 * group of buttons and writes a state text, which is either the last time online or the time left
 * to answer. The buttons are wired once and read FriendUID when clicked, so a row that is filled
 * again acts on whoever it shows by then. After an answer the row asks its page to refill.
 */
using DB.game.friend;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Somebody on the page of friends, with what can be done there.</summary>
public partial class UIFriendContainer : UIComponent
{
    private const int RemoveQuestion = 5200050;

    private const int Online = 52000001, DaysAgo = 52000002, HoursAgo = 52000003, MinutesAgo = 52000004;

    private static readonly TimeTexts s_timeLeft = new(Hours: 52000005, Minutes: 52000006, Seconds: 52000007);

    [Authored] private PlayerRow _player = null!;

    /// <summary>Whether he is there, or how long a request still waits.</summary>
    [Authored] private TextGraphic _state = null!;
    [Authored] private SceneObject _friendBtns = null!;
    [Authored] private SceneObject _recommendBtns = null!;
    [Authored] private SceneObject _acceptWaitBtns = null!;
    [Authored] private SceneObject _requestWaitBtns = null!;
    [Authored] private Button _whisperBtn = null!;
    [Authored] private Button _removeBtn = null!;
    [Authored] private Button _friendRequestBtn = null!;
    [Authored] private Button _friendDenyBtn = null!;
    [Authored] private Button _friendAcceptBtn = null!;
    [Authored] private Button _friendRequestCancelBtn = null!;

    /// <summary>
    /// Read from the player row at each call, so it changes as soon as the row is filled for
    /// somebody else.
    /// </summary>
    public CharacterUid FriendUID => _player.Player.Uid;

    /// <summary>
    /// The page sets this each time it fills the row; Refill does nothing without it.
    /// </summary>
    public UIFriendPage? ParentUI { get; set; }

    /// <summary>
    /// A guild uid of 0 means no guild. The name is then passed as null, whatever the record holds;
    /// the other forms do so too.
    /// </summary>
    internal void ShowFriend(t_friend friend)
    {
        Show(_friendBtns, new PlayerFacts(friend.friend_character_uid, friend.friend_character_name, friend.friend_class_type, friend.friend_character_level)
        {
            BattlePower = friend.friend_battle_power,
            Guild = friend.friend_guild_uid != 0 ? friend.friend_guild_name : null,
            IsOnline = friend.is_online,
        });
        WriteOnline(friend.is_online, friend.friend_last_online_time);
    }

    internal void ShowStranger(MultiGame.FriendInfo other)
    {
        Show(_recommendBtns, new PlayerFacts(other.character_uid, other.character_name, other.class_type, other.character_level)
        {
            BattlePower = other.battle_power,
            Guild = other.guild_uid != 0 ? other.guild_name : null,
            IsOnline = other.is_online,
        });
        WriteOnline(other.is_online, other.last_online_date);
    }

    /// <summary>
    /// IsOnline is left unset for requests, and the state text tells the time left instead.
    /// </summary>
    internal void ShowSent(t_friend_invite request)
    {
        Show(_requestWaitBtns, new PlayerFacts(request.invite_character_uid, request.invite_character_name, request.invite_class_type, request.invite_character_level)
        {
            BattlePower = request.invite_battle_power,
            Guild = request.invite_character_guild_uid != 0 ? request.invite_character_guild_name : null,
        });
        WriteTimeLeft(request.invite_date);
    }

    internal void ShowReceived(t_friend_accept request)
    {
        Show(_acceptWaitBtns, new PlayerFacts(request.accept_character_uid, request.accept_character_name, request.accept_class_type, request.accept_character_level)
        {
            BattlePower = request.accept_battle_power,
            Guild = request.accept_character_guild_uid != 0 ? request.accept_character_guild_name : null,
        });
        WriteTimeLeft(request.accept_date);
    }

    /// <summary>How long ago somebody was there.</summary>
    internal static string TellOnline(bool isOnline, DateTime lastTime)
    {
        if (isOnline) return TextExtension.GetText(Online);
        // Only the largest unit is told: 1 day and 5 hours gives 1 day, 3 hours and 20 minutes
        // gives 3 hours. Less than a minute, or a last time slightly ahead of the clock, is raised
        // to 1 minute.
        var ago = NetworkDevice.Now - lastTime;
        return ago.Days >= 1 ? TextExtension.GetText(DaysAgo, ago.Days)
            : ago.TotalHours >= 1 ? TextExtension.GetText(HoursAgo, ago.Hours)
            : TextExtension.GetText(MinutesAgo, Math.Max(1, ago.Minutes));
    }

    /// <summary>How long a request may still wait.</summary>
    internal static string TellTimeLeft(DateTime asked)
    {
        const int Over = 52000008;
        // Asked at 10:00 with a limit of 24 hours, a request has 30 minutes left at 9:30 the next
        // day. This is the same limit by which CancelExpired finds old requests.
        var left = asked + TimeSpan.FromHours(FriendManager.AutoCancelTime) - NetworkDevice.Now;
        return left < TimeSpan.Zero ? TextExtension.GetText(Over, 0) : s_timeLeft.Write(left);
    }

    protected override void OnCreated()
    {
        _whisperBtn.OnClick.Set(Whisper);
        _removeBtn.OnClick.Set(AskToRemove);
        _friendRequestBtn.OnClick.Set(() => FriendManager.RequestFriendByUID(FriendUID, Refill));
        _friendAcceptBtn.OnClick.Set(() => FriendManager.AcceptFriend(FriendUID, Refill));
        _friendDenyBtn.OnClick.Set(() => FriendManager.RejectFriend(FriendUID, Refill));
        _friendRequestCancelBtn.OnClick.Set(() => FriendManager.FriendRequestCancel(FriendUID, Refill));
    }

    private void Show(SceneObject buttons, PlayerFacts player)
    {
        _player.Show(player);
        // Goes through all four groups, because the row may have shown another form before and its
        // old buttons must go.
        foreach (var group in (SceneObject[])[_friendBtns, _recommendBtns, _acceptWaitBtns, _requestWaitBtns]) group.SetActive(group == buttons);
    }

    private void WriteOnline(bool isOnline, DateTime lastTime) => _state.Text = TellOnline(isOnline, lastTime);

    private void WriteTimeLeft(DateTime asked) => _state.Text = TellTimeLeft(asked);

    /// <summary>Until the player has answered, the row may show somebody else: friends come and go.</summary>
    private void AskToRemove()
    {
        // Copied before the question opens; reading FriendUID in the callback could remove the
        // wrong friend.
        var friend = FriendUID;
        Global.UIManager.OpenMsgPopup(RemoveQuestion, null, () => FriendManager.RemoveFriend(friend, Refill));
    }

    /// <summary>
    /// The result is ignored: after a refusal the list is refilled too. The scroll position stays,
    /// so the player doesn't lose his place.
    /// </summary>
    private void Refill(bool isDone)
    {
        if (ParentUI) ParentUI.RefreshUI(false, false);
    }

    private void Whisper()
    {
        // The name is taken now, as the search below may end when the row shows somebody else.
        var (chat, name) = (Global.ChatManager, _player.Player.Name);
        // A partner already known to the chat opens at once, without a search.
        if (chat.FindWhisperChatUserByName(name) is { } known) Open(known);
        else chat.FindPlayer(name, Open).LeaveRunning();

        // Also runs as the answer to the search, long after the click perhaps. It is static and so
        // can't lean on the row, which may have changed or gone.
        static void Open(ChatUser? partner)
        {
            Global.UIManager.CloseScene(false, false);
            Global.UIManager.GetOrOpenWidget<UIChattingWidget>()?.OpenWhisperUser(partner);
        }
    }
}
