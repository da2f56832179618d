/*
 * Handles the lobby's side of chat: listing and joining channels, speaking to the whole server,
 * whispering, and looking up a character by name. Joining only picks a channel and answers with
 * the proxy of a new ChatSession, which does the talking from then on. Server lines and whispers
 * go directly through the players' lobby callbacks, and their text passes Player.Say first.
 */
using DB.game.chat;

namespace Service;

internal sealed partial class LobbySession
{
    private const int KeptWhispers = 50;

    public override void PublicChatListAsync(Delegate_PublicChatListAsync__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, Service.Chat.List(eChatType.Public));

    public override void InviteChatListAsync(Delegate_InviteChatListAsync__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, Service.Chat.List(eChatType.Invite));

    public override void JoinPublicChatAsync(ChannelUid preferChannelUid, Delegate_JoinPublicChatAsync__out__ return_action__, Current current__) =>
        Join(eChatType.Public, preferChannelUid, return_action__.Invoke);

    public override void JoinInviteChatAsync(ChannelUid preferChannelUid, Delegate_JoinInviteChatAsync__out__ return_action__, Current current__) =>
        Join(eChatType.Invite, preferChannelUid, return_action__.Invoke);

    /// <summary>
    /// The guild comes from the character and not from the request, and its uid serves as the
    /// channel number, which ChatSession.IsWelcome compares later.
    /// </summary>
    public override void JoinGuildChatAsync(Delegate_JoinGuildChatAsync__out__ return_action__, Current current__)
    {
        if (Service.Guilds.Find(player.Character.Guild.guild_info.guild_uid.Value) is { } guild)
            return_action__(eSERVER_ERROR.SUCCESS, guild.info.guild_name, new ChatSession(player, eChatType.Guild, guild.info.guild_uid.Value).Proxy);
        else return_action__(eSERVER_ERROR.FAILURE, "", null!);
    }

    /// <summary>Speaks to everybody else who is online.</summary>
    public override void ChatToServer(string msg, Delegate_ChatToServer__out__ return_action__, Current current__) =>
        player.Do(deed =>
        {
            // The tuple is evaluated from left to right, so a line that CountLine refuses never
            // reaches Say and doesn't count toward the pace kept there.
            var (uses, speaker, text) = (deed.Mine.CountLine(eChatType.Server), player.Character.Tables, player.Say(msg));
            Need(text.Length > 0, eSERVER_ERROR.FAILURE_IGNORE);
            deed.Then(() =>
            {
                // Runs over whoever is online when this step is carried out, and leaves out the
                // speaker, who gets only the answer.
                foreach (var listener in Service.Online.Values.Where(listener => listener != player))
                    listener.Lobby.OnChatFromServer(eChatType.Server, speaker.character_uid, speaker.name, speaker.class_type, speaker.character.level, text);
            });
            return uses;
        }, return_action__.Invoke);

    /// <summary>Who is not in play finds the whisper when he comes back.</summary>
    public override void Whisper(CharacterUid opposite_uid, string msg, Delegate_Whisper__out__ return_action__, Current current__) =>
        player.Do(deed =>
        {
            // Whispers aren't counted by CountLine; only the pace in Say holds them back.
            var text = player.Say(msg);
            Need(text.Length > 0, eSERVER_ERROR.FAILURE_IGNORE);
            var listener = Need(Service.FindPerson(opposite_uid), eSERVER_ERROR.FRIEND_NO_EXIST);
            // Who has no player keeps it to himself.
            if (People.IsOne(opposite_uid)) return;
            // A person without a player in the service gets the whisper into his stored list;
            // anybody else is told through his lobby callback.
            if (Service.FindPlayer(opposite_uid) == null) Leave(deed.Of(listener).Whispers.list, text, deed.Now);
            else deed.Tell(opposite_uid, lobby => lobby.OnWhisper(player.Character.Uid, player.Character.Name, text));
        }, return_action__.Invoke);

    public override void FindCharacterThumbnail(string name, Delegate_FindCharacterThumbnail__out__ return_action__, Current current__)
    {
        if (Service.FindPerson(name.Trim()) is not { } found)
        {
            return_action__(eSERVER_ERROR.GAME_ROOM_NOT_EXIST, 0, eCharacterClassType.None, 0, "", 0);
            return;
        }
        // Read from the guild itself and not from the character's badge; without a guild the
        // answer carries 0 and an empty name.
        var guild = Service.Guilds.Find(found.Guild.guild_info.guild_uid.Value)?.info;
        return_action__(eSERVER_ERROR.SUCCESS, found.Uid, found.Tables.class_type, guild?.guild_uid ?? 0, guild?.guild_name ?? "", guild?.guild_mark ?? 0);
    }

    private void Join(eChatType kind, ChannelUid preferred, Action<eSERVER_ERROR, ChannelUid, Chat.IServerPrx> answer)
    {
        // Choose gives 0 when the preferred channel is full, even if others have room. A
        // preference outside the range, such as 0, takes the first channel with room.
        var channel = Service.Chat.Choose(kind, preferred);
        if (channel == 0) answer(eSERVER_ERROR.ROOM_IS_FULL, 0, null!);
        else answer(eSERVER_ERROR.SUCCESS, channel, new ChatSession(player, kind, channel).Proxy);
    }

    /// <summary>
    /// Keeps at most KeptWhispers by dropping the first. The new pos follows the last one and not
    /// the count: with 50 whispers at 0 to 49, number 0 goes and the new one gets 50, where the
    /// count would give 49 a second time.
    /// </summary>
    private void Leave(List<t_whisper> whispers, string text, DateTime now)
    {
        if (whispers.Count >= KeptWhispers) whispers.RemoveAt(0);
        whispers.Add(new t_whisper
        {
            sender_uid = player.Character.Uid,
            sender_name = player.Character.Name,
            message = text,
            send_date = now,
            pos = whispers.Count == 0 ? 0 : whispers[^1].pos + 1,
        });
    }
}
