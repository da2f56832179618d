/*
 * Shows who is in the party and who could still be asked, on tabs for mercenaries, friends, guild
 * members and an open call. ShowTab fills the chosen list when a toggle goes on, and Rebuild
 * refreshes the party and the current list after a change. OnLateUpdate notices changes by
 * comparing hashes of the party and the friends with those saved when the lists were made. People
 * who were asked are kept in _inviteWaitingList, from Ask until a refusal, their arrival or a time
 * limit.
 */
using DB.game.friend;
using DB.game.guild;
using Engine.UI;
using MultiGame;
using TBL.DungeonTable;
using UIExtension;

namespace Game;

/// <summary>Fills the party: with hired help, friends, people of the guild, or whoever answers a call.</summary>
public sealed partial class UIPartyInvitePopup : UIPopup
{
    /// <summary>
    /// Positions in _inviteTypeToggle, so the toggles must be arranged in this order. SelectTab
    /// takes the same numbers.
    /// </summary>
    private const int Mercenaries = 0, Friends = 1, Guild = 2, Call = 3;
    private const int Invite = 200061, Hire = 200400, NoFriend = 170120, NoGuildMember = 170130, NoFreePlace = 100114;

    /// <summary>Seconds in which somebody who has accepted comes in.</summary>
    private const float LongestWay = 30;

    [Authored] private SceneObject _inviteObject = null!;
    [Authored] private Button _btnClose = null!;

    /// <summary>Mercenaries, friends, the guild, a call to all.</summary>
    [Authored] private QXToggle[] _inviteTypeToggle = [];
    [Authored] private Rect _invite_list = null!;
    [Authored] private ScrollView _invite_scroll = null!;
    [Authored] private Rect _invite_party_list = null!;
    [Authored] private SceneObject _emptyPartyObj = null!;
    [Authored] private SceneObject _objEmptyItemListReason = null!;
    [Authored] private TextGraphic _txtReasonDesc = null!;

    /// <summary>
    /// Filled from the party manager when the popup opens, then kept by Ask and Forget. Whoever is
    /// in it gets a row in the party list and no invite button.
    /// </summary>
    private readonly List<CharacterUid> _inviteWaitingList = [];

    /// <summary>
    /// Stays null without a party or when its dungeon is not in the table. The tabs are then not
    /// set up and OnLateUpdate does no work.
    /// </summary>
    private DungeonInfo? _tblDungeonInfo;

    /// <summary>What the lists were made of.</summary>
    private int _partyLook, _friendLook;

    private static QXPartyManager Party => Global.PartyManager;

    private static UIManager Screens => Global.UIManager;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _btnClose.OnClick.Set(() => OnClose(false));
        if (Party.PartyInfo is { } room) DungeonInfo.Map_.TryGetValue(room.tblIDX, out _tblDungeonInfo);
        // Must come before SetInvite, which already draws the people who were asked.
        _inviteWaitingList.AddRange(Party.InviteWaitingList);
        // Taken off again in OnDestroyed with the same method and event type.
        Global.EventTriggerManager.AddListener(InvitePartyResult, QXEventTriggerType.InvitePartyResult);
        InitializeCall();
        if (_tblDungeonInfo is not null) SetInvite();
    }

    /// <summary>
    /// An index outside the array is ignored.
    /// </summary>
    public void SelectTab(int tabIndex) => _inviteTypeToggle.ElementAtOrDefault(tabIndex)?.SetForced(true);

    public void SetInvite()
    {
        _inviteObject.SetActive(true);
        // For a raid, hired help is listed when the popup opens, without a tab that leads back to it.
        _inviteTypeToggle[Mercenaries].Show(Screens.GetCurScene() is not UIRaidLobbyScene);
        for (var i = 0; i < _inviteTypeToggle.Length; i++)
        {
            // Each handler needs its own copy. The loop variable is shared, and by the time a
            // toggle is pressed it would equal the number of toggles for all of them.
            var tab = i;
            _inviteTypeToggle[i].OnValueChanged.Set(isOn =>
            {
                // The toggle that goes off also reports a change, which must not fill a list.
                if (isOn) ShowTab(tab, initScroll: true);
            });
        }
        UpdatePartyList();
        // Comes after the handlers are set, so that switching the toggle on can fill the first
        // list.
        _inviteTypeToggle[Mercenaries].SetForced(true);
    }

    /// <summary>Everybody but the leader, and those who were asked.</summary>
    public void UpdatePartyList()
    {
        using var rows = new PooledRows<PartyInviteRow>(_invite_party_list);
        foreach (var slot in Party.PartySlots)
        {
            // Skips empty places and the leader. The test for 0 keeps a member without a character
            // id from being taken for the leader if the owner's id were 0 as well.
            if (slot.out_peers is not { } member || (slot.character_uid != 0 && slot.character_uid == Party.PartyInfo?.owner_character_uid)) continue;
            if (member is NetPlayer player)
            {
                // A bot is shown as not online.
                rows.Next().Show(new PlayerFacts(player.CharacterUID, player.name, (eCharacterClassType)player.tblID, player.level) { BattlePower = slot.battle_power, IsOnline = !player.is_bot });
            }
            else if (TBL.Mercenary.Mercenary.Map_.TryGetValue(member.tblID, out var mercenary))
            {
                Show(rows.Next(), mercenary);
            }
        }
        foreach (var _ in _inviteWaitingList) rows.Next().ShowAsked(isKnown: false);
        // Saved with the rows, so OnLateUpdate does not rebuild for what is already shown.
        _partyLook = LookOfParty();
        _emptyPartyObj.SetActive(rows.Count == 0);
    }

    public void UpdateInviteListFriend(bool initScroll) => FillPeople(
        initScroll, NoFriend, FriendManager.FriendList ?? [], static friend => friend.is_online, FactsOf, InviteFriend);

    /// <summary>
    /// Without guild data the list is empty and the reason is shown. The player, who is a member
    /// too, is left out.
    /// </summary>
    public void UpdateInviteListGuild(bool initScroll) => FillPeople(
        initScroll, NoGuildMember, GuildManager.Tables?.guild_member_list ?? [],
        static member => member.is_online && member.character_uid != DB.RecordHost.Player.character_uid,
        FactsOf, InviteGuildMember);

    public void InviteFriend(CharacterUid friendUid) => Ask(friendUid, eInviteType.Friend);

    public void InviteGuildMember(CharacterUid guildMemberUid)
    {
        if (Party.GetEmptySlotIndex() == -1) Screens.OpenMsgPopup(NoFreePlace);
        else Ask(guildMemberUid, eInviteType.Guild);
    }

    /// <summary>Who has accepted stays among those who were asked until he comes in.</summary>
    public void InvitePartyResult(object[] evt)
    {
        // Needs a bool and a character id as the first two values; further ones are ignored, and
        // an event of another shape is dropped.
        if (evt is not [bool isSuccess, CharacterUid uid, ..]) return;
        if (isSuccess) StartRoutine(AwaitMember(uid));
        else Forget(uid);
    }

    public override void OnLateUpdate(float deltaTime)
    {
        base.OnLateUpdate(deltaTime);
        if (_tblDungeonInfo is null) return;
        UpdateCall();
        // A change of the party also refreshes the open list, since people who came in must leave
        // it. That covers the friends too, so their hash needs checking only when the party is
        // unchanged.
        if (_partyLook != LookOfParty()) Rebuild();
        else if (_inviteTypeToggle[Friends].IsOn && _friendLook != LookOfFriends()) UpdateInviteListFriend(false);
    }

    protected override void OnDestroyed()
    {
        // The manager may already be gone when the game is torn down.
        Global.EventTriggerManager?.DetachListener(InvitePartyResult, QXEventTriggerType.InvitePartyResult);
        base.OnDestroyed();
    }

    /// <summary>
    /// Online is fixed to true because FillPeople lets only friends who are online through; the
    /// same holds for guild members.
    /// </summary>
    private static PlayerFacts FactsOf(t_friend friend) =>
        new(friend.friend_character_uid, friend.friend_character_name, friend.friend_class_type, friend.friend_character_level) { BattlePower = friend.friend_battle_power, IsOnline = true };

    private static PlayerFacts FactsOf(t_guild_member member) =>
        new(member.character_uid, member.character_name, member.class_type, member.level) { BattlePower = member.battle_power, IsOnline = true };

    private static void Show(PartyInviteRow row, TBL.Mercenary.Mercenary mercenary) => row.Show(
        new PlayerFacts(0, TextExtension.GetNickName(mercenary.Name), eCharacterClassType.None, mercenary.Level) { BattlePower = Utility.CalculateMercenaryBattlePower(mercenary) },
        Screens.GetIconSprite(mercenary.DisplayIconSprite_path, true));

    private static bool IsInRoom(CharacterUid uid)
    {
        foreach (var slot in Party.PartySlots)
            if (slot.character_uid == uid) return true;
        return false;
    }

    /// <summary>
    /// Covers scene id, character id and battle power of the occupied places, in order. A change in
    /// anything else, such as a level, does not cause a rebuild; what the rows newly depend on has
    /// to be added here.
    /// </summary>
    private static int LookOfParty()
    {
        var look = new HashCode();
        foreach (var slot in Party.PartySlots)
            if (slot.out_peers is { } member) look.Add((member.networkSceneID.Value, slot.character_uid.Value, slot.battle_power));
        return look.ToHashCode();
    }

    /// <summary>
    /// No friend list and an empty one give the same value. Online state is included, so a friend
    /// who logs in or out changes the list.
    /// </summary>
    private static int LookOfFriends()
    {
        var look = new HashCode();
        if (FriendManager.FriendList is { } friends)
            foreach (var friend in friends) look.Add((friend.friend_character_uid.Value, friend.is_online, friend.friend_battle_power));
        return look.ToHashCode();
    }

    private void ShowTab(int tab, bool initScroll)
    {
        // A hidden one does not give way to the others by itself.
        _inviteTypeToggle[Mercenaries].SetSilently(tab == Mercenaries);
        _invite_scroll.Show(tab != Call);
        _openInviteContents.SetActive(tab == Call);
        // Both notes are switched off before the tab is filled, because filling may switch one of
        // them on again.
        _mercenaryUseDescObj.SetActive(false);
        _objEmptyItemListReason.SetActive(false);
        switch (tab)
        {
            case Mercenaries: UpdateInviteListMercenary(initScroll); break;
            case Friends: UpdateInviteListFriend(initScroll); break;
            case Guild: UpdateInviteListGuild(initScroll); break;
            case Call: UpdateOpenInvite(); break;
        }
    }

    private void FillPeople<T>(bool initScroll, int emptyText, List<T> people, Predicate<T> isThere, Func<T, PlayerFacts> factsOf, Action<CharacterUid> invite)
    {
        using (var rows = new PooledRows<PartyInviteRow>(_invite_list))
        {
            foreach (var person in people)
            {
                // Facts are made only for people who are there, and are set whenever the loop goes
                // on past this line. Somebody already in the room is left out.
                if (!isThere(person) || factsOf(person) is var facts && IsInRoom(facts.Uid)) continue;
                var row = rows.Next();
                row.Show(facts);
                // A person already asked gets a mark in place of the button, so he cannot be asked
                // twice from this list.
                if (_inviteWaitingList.Contains(facts.Uid)) row.ShowAsked(isKnown: true);
                else row.Offer(Invite, () => invite(facts.Uid));
            }
            _objEmptyItemListReason.SetActive(rows.Count == 0);
            _txtReasonDesc.SetText(emptyText);
        }
        // Saved for the guild tab as well, where it is not compared; opening the friends tab fills
        // the list anew.
        _friendLook = LookOfFriends();
        if (initScroll) _invite_scroll.VerticalPosition = 1;
    }

    private void Ask(CharacterUid uid, eInviteType type)
    {
        // Entered before Rebuild, so the row changes to asked at once, and before the request goes
        // out, so a quick answer finds the id in the list.
        _inviteWaitingList.Add(uid);
        Rebuild();
        Party.InviteParty(uid, type);
    }

    private System.Collections.IEnumerator AwaitMember(CharacterUid uid)
    {
        // He may get lost on the way, and can be asked again.
        for (var left = LongestWay; left > 0 && !IsInRoom(uid); left -= Clock.Delta) yield return null;
        Forget(uid);
    }

    private void Forget(CharacterUid uid)
    {
        // An id that is not in the list is no error; the lists are still rebuilt.
        _inviteWaitingList.Remove(uid);
        Rebuild();
    }

    /// <summary>
    /// On the call tab only the party list is renewed, as there is no list of people. The lists
    /// keep their scroll position, since the player did not change tabs.
    /// </summary>
    private void Rebuild()
    {
        UpdatePartyList();
        if (_inviteTypeToggle[Mercenaries].IsOn) UpdateInviteListMercenary(false);
        else if (_inviteTypeToggle[Friends].IsOn) UpdateInviteListFriend(false);
        else if (_inviteTypeToggle[Guild].IsOn) UpdateInviteListGuild(false);
    }
}
