/*
 * Fills free places of the party's room with invited players, characters without a player and
 * mercenaries, and hands friend requests to Friendships. An online player is only asked; his place
 * is booked when he joins through the lobby. The others are seated at once, so each path to
 * Room.Seat checks Room.IsFull first.
 */
using DB.game.friend;
using MultiGame;
using OutGame;

namespace Service;

// Who else could come along.
internal sealed partial class PartySession
{
    private static readonly TimeSpan s_invitationTime = TimeSpan.FromSeconds(30);

    /// <summary>Asks somebody who is online. The answer is his, or that he gave none in time. Who has no player always comes.</summary>
    public override async void MultiGameInviteAsync(
        CharacterUid character_uid, eInviteType invite_type, Delegate_MultiGameInviteAsync__out__ return_action__, Current current__)
    {
        // Null if he is not online. The check below then takes the character from People, and is
        // skipped if there is none either; such a uid ends as GAME_INVITE_NO_ONLINE, or as
        // ROOM_IS_FULL.
        var invited = Player.Service.FindPlayer(character_uid);
        // Nobody is asked who would be turned away at the door.
        if ((invited?.Selected ?? Player.Service.People.Find(character_uid)) is { } character
            && DungeonRules.FindHindrance(Room, character.Tables) is var hindrance and not eSERVER_ERROR.SUCCESS)
        {
            return_action__(hindrance, character.Name);
            return;
        }
        // People.Find knows only uids from 1 to 999,999 that have a row, so a player's character
        // goes on to the question below.
        if (!Room.IsFull && !IsThere(character_uid) && Player.Service.People.Find(character_uid) is { } person)
        {
            SeatWithoutPlayer(person);
            return_action__(eSERVER_ERROR.SUCCESS, person.Name);
            return;
        }
        // Past this point invited is not null, which the code below relies on.
        var refusal = Room.IsFull ? eSERVER_ERROR.ROOM_IS_FULL
            : invited == null ? eSERVER_ERROR.GAME_INVITE_NO_ONLINE
            : invited.Party != null || invited.Field is { IsInMatch: true } ? eSERVER_ERROR.GAME_INVITE_FAILURE_REASON_AREA
            : eSERVER_ERROR.SUCCESS;
        if (refusal != eSERVER_ERROR.SUCCESS)
        {
            return_action__(refusal, "");
            return;
        }
        var guid = Guid.NewGuid().ToString();
        // No place is held while the question is open, and a yes seats nobody.
        // JoinWaitingRoomChannelAsync checks again whether there is room when he comes.
        var answer = Ask(invited!, guid);
        var first = await Task.WhenAny(answer, Room.Closed, Task.Delay(s_invitationTime));
        if (first == answer)
        {
            // Ask turns every failure into a code, so this await does not throw out of an async
            // void method. Selected is read again because he may have left his character
            // meanwhile.
            return_action__(await answer, invited!.Selected?.Name ?? "");
            return;
        }
        // The question ends by itself in time, but not with the party.
        if (first == Room.Closed) invited!.Lobby.OnCancelInviteWaitingRoom(guid);
        return_action__(eSERVER_ERROR.GAME_INVITE_FAILURE_REASON_EXPIRE_TIME, "");
    }

    /// <summary>The character of somebody who is offline comes along without its player.</summary>
    public override void MultiGameOfflineInviteAsync(
        CharacterUid character_uid, eInviteType invite_type, Delegate_MultiGameOfflineInviteAsync__out__ return_action__, Current current__)
    {
        var invited = Player.Service.Accounts.FindCharacter(character_uid);
        // FindHindrance comes last because it needs a character. Who is online is refused here,
        // since he has to be asked himself.
        var refusal = Room.IsFull ? eSERVER_ERROR.ROOM_IS_FULL
            : invited == null || IsThere(character_uid) || Player.Service.FindPlayer(character_uid) != null ? eSERVER_ERROR.FAILURE
            : DungeonRules.FindHindrance(Room, invited.Tables);
        if (refusal == eSERVER_ERROR.SUCCESS) SeatWithoutPlayer(invited!);
        return_action__(refusal, new RewardInfo());
    }

    public override void BuyMercenary(int MercenaryID, Delegate_BuyMercenary__out__ return_action__, Current current__)
    {
        // The missing row is tested first, so row is set whenever the outcome is SUCCESS. A
        // mercenary serves only once in a room: a second one with the same tblID is refused.
        var refusal = !TBL.Mercenary.Mercenary.Map_.TryGetValue(MercenaryID, out var row) || !DungeonRules.GoesAlong(Room, MercenaryID)
            || Player.Character.Tables.vipInfo.tblVipInfo is { FreeMercenary: false } ? eSERVER_ERROR.FAILURE
            : Room.IsFull ? eSERVER_ERROR.ROOM_IS_FULL
            : Room.Members.Any(member => member is NetMercenary && member.tblID == MercenaryID) ? eSERVER_ERROR.WAITINGROOM_BUY_MERCENARY_FAILURE_ALREADY_BUY_ID
            : eSERVER_ERROR.SUCCESS;
        if (refusal == eSERVER_ERROR.SUCCESS) Room.Seat(Hire(row!));
        return_action__(refusal);
    }

    public override void FriendInviteName(string invite_character_name, Delegate_FriendInviteName__out__ return_action__, Current current__) =>
        new Friendships(Player).Invite(Player.Service.FindPerson(invite_character_name.Trim()), return_action__.Invoke);

    public override void FriendInviteUid(CharacterUid invite_character_uid, Delegate_FriendInviteUid__out__ return_action__, Current current__) =>
        new Friendships(Player).Invite(Player.Service.FindPerson(invite_character_uid), return_action__.Invoke);

    /// <summary>
    /// Looks at seated members only, those without a player included. Who is still on his way has
    /// no place yet and is not found.
    /// </summary>
    private bool IsThere(CharacterUid uid) => Room.Members.OfType<NetPlayer>().Any(member => member.CharacterUID == uid);

    /// <summary>
    /// Needs a free place: in a full room Seat would find index -1 and throw.
    /// </summary>
    private void SeatWithoutPlayer(Character character)
    {
        // Keeps one of People about for 70 minutes from now; for the character of a real player
        // Meet does nothing.
        Player.Service.People.Meet(character.Uid, Player.Service.Now);
        // The flags are set before Seat, which sends the member to the clients. By is_bot the game
        // start later finds him and puts him into the channel, as he has no session of his own to
        // go there.
        var member = CharacterRecords.Describe(character, isGameMaster: false);
        (member.is_bot, member.is_ready) = (true, true);
        Room.Seat(member);
    }

    private async Task<eSERVER_ERROR> Ask(Player invited, string guid)
    {
        try
        {
            var answer = await invited.Lobby.OnInviteWaitingRoom(guid, Room.Info);
            // Accept counts whatever ret__ says. Otherwise an error code goes before the plain
            // rejection.
            return answer.outInviteWaitingRoom == eInviteReason.Accept ? eSERVER_ERROR.SUCCESS
                : answer.ret__ != eSERVER_ERROR.SUCCESS ? answer.ret__ : eSERVER_ERROR.GAME_INVITE_FAILURE_REASON_REJECT;
        }
        catch (Exception)
        {
            return eSERVER_ERROR.GAME_INVITE_NO_ONLINE;
        }
    }

    /// <summary>
    /// Only builds the member; his networkSceneID comes from Seat. PartyRoom.Change also uses it,
    /// to replace a mercenary by one prepared for the new content.
    /// </summary>
    public static NetMercenary Hire(TBL.Mercenary.Mercenary row)
    {
        // Without a matching row, or with HP 0, both health values become 1, so nobody arrives
        // with none.
        var strength = Array.Find(TBL.Mercenary.MercenaryLevelType.Array_, type => type.MercenaryTypeID == row.MercenaryTypeID && type.Level == row.Level);
        return new NetMercenary
        {
            tblID = row.ID,
            type = eObjectType.MERCENARY,
            localScale = System.Numerics.Vector3.One,
            state = CharacterState.Idle,
            level = row.Level,
            name_index = row.Name,
            HealthPoint = Math.Max(1, strength?.HP ?? 0),
            MaxHealthPoint = Math.Max(1, strength?.HP ?? 0),
        };
    }
}
