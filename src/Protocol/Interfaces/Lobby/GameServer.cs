/*
 * The lobby session comes from Router.RequestOutGameServer; it lists, creates and selects
 * characters and then opens channels for them. Joining or creating a channel answers with a proxy
 * for what follows there: MultiGame.Server for play, WaitingRoomChannel.Server for a party,
 * Chat.IServer for chat. Other calls read shared data such as banners, events and buffs, or send
 * chat. Failures come back as eSERVER_ERROR; only LeaveQuickMatchingChannelAsync gives no answer.
 */
using Channel;
using DB.account;
using DB.game;
using DB.game.chat;
using MultiGame;
using Shared;

namespace OutGame;

/// <summary>The lobby: characters, the way into every channel, and whatever goes on while a player moves between them.</summary>
[Interface(0x43E8D8E3)]
partial interface GameServer
{
    eSERVER_ERROR GetCharacterListAsync(out CharacterUid out_last_selected_character_uid, out CharacterList out_character_list,
        out string out_reason);
    eSERVER_ERROR LogoutCharacterAsync();
    /// <summary>
    /// Calls such as JoinZoneChannelAsync take no character uid, so the session has to know the
    /// character from here.
    /// </summary>
    eSERVER_ERROR SelectCharacterAsync(CharacterUid character_uid, int platform, string ip);
    eSERVER_ERROR CreateCharacter(eCharacterClassType classType, string name, t_customizing customizing,
        out CharacterUid out_character_uid);
    /// <summary>
    /// Turns a name into the uid that Whisper and GetPCDetailInfoAsync expect.
    /// </summary>
    eSERVER_ERROR FindCharacterNameAsync(string name, out CharacterUid out_character_uid);
    eSERVER_ERROR UsableCharacterNameListAsync(out List<string> out_character_names);
    eSERVER_ERROR NickNameChangeRequestInfo(CharacterUid characterUid, out string outBeforeName, out string outAfterName);
    [Waiting("Changes are told as they happen.", For = "Game")]
    eSERVER_ERROR RefreshCharacter(out PCTables out_pc_tables);
    eSERVER_ERROR GetPCDetailInfoAsync(CharacterUid character_uid, out PCTables out_pc_tables,
        out DB.game.pc.guild.t_guild_info outGuildInfo);
    /// <summary>
    /// Also searches by name, but returns class and guild at once; the full tables need
    /// GetPCDetailInfoAsync with the uid.
    /// </summary>
    eSERVER_ERROR FindCharacterThumbnail(string name, out CharacterUid out_character_uid, out eCharacterClassType out_class_type,
        out GuildUid out_guild_uid, out string out_guild_name, out int out_guild_mark);

    eSERVER_ERROR NextTutorialStep(int currentStep);
    eSERVER_ERROR UseCoupon(string coupon);
    eSERVER_ERROR GetBanners(out List<Banner> outBannerList);
    eSERVER_ERROR GetEventDiscountInfo(out List<t_event_cost_discount> event_cost_discount_list);
    eSERVER_ERROR GetGameModes(out List<t_game_mode> outGameModes);
    eSERVER_ERROR GetGlobalBuffInfo(out List<t_global_buff_system> t_Global_Buff_Systems);
    [Waiting("LoadingCompletedAsync tells the time.", For = "Game")]
    eSERVER_ERROR GetNow(out DateTime out_now);
    eSERVER_ERROR GetZoneChannelList(int zoneID, out ZoneChannelInfoArray outZoneChannelInfoArray);

    /// <summary><see cref="Position.MinValue"/> leaves the place to the server.</summary>
    eSERVER_ERROR JoinZoneChannelAsync(int zoneId, int warpGateId, int triggerBoxId, Position position, ChannelUid preferChannelUid,
        out MultiGame.Server outClientPrx, out ChannelUid out_channelUid, out t_recent_play_zone outRecentPlayZone);

    /// <summary>
    /// Unlike JoinZoneChannelAsync, this takes no preferred channel and returns no channel uid.
    /// </summary>
    eSERVER_ERROR JoinGuildChannelAsync(int zoneId, int warpGateId, out MultiGame.Server outClientPrx,
        out t_recent_play_zone outRecentPlayZone);
    /// <summary>
    /// preferChannelUid is a wish, so callers should read the channel they got from out_channelUid.
    /// </summary>
    eSERVER_ERROR JoinGuardianRunChannel(ChannelUid preferChannelUid, out MultiGame.Server outClientPrx, out ChannelUid out_channelUid,
        out t_recent_play_zone outRecentPlayZone);
    [Waiting("The party leads its members into a dungeon.")]
    eSERVER_ERROR JoinDungeonChannelAsync(ChannelUid channelUid, out MultiGame.Server out_client_prx);
    /// <summary>
    /// Creating the dungeon needs no join afterwards: the answer already carries the proxy to play
    /// through.
    /// </summary>
    eSERVER_ERROR CreateStoryDungeonChannel(int DungeonID, short level, out ChannelUid out_channelUid, out MultiGame.Server out_client_prx);
    eSERVER_ERROR CreateSingleDungeonChannel(int DungeonID, out ChannelUid out_channelUid, out MultiGame.Server out_client_prx);
    /// <summary>
    /// The character's tables come in the answer itself, as they do for the tower and Velmarch
    /// calls.
    /// </summary>
    eSERVER_ERROR CreateDailyDungeonChannelAsync(eDailyDungeonType type, int id, out PCTables outPcTables,
        out MultiGame.Server outClientPrx);
    eSERVER_ERROR CreateChallengeTowerChannelAsync(out PCTables out_pc_tables, out MultiGame.Server out_client_prx);
    eSERVER_ERROR CreateVelmarchChannelAsync(short startFloor, out PCTables out_pc_tables, out MultiGame.Server out_client_prx);
    eSERVER_ERROR CreatePreviewChannelAsync(out MultiGame.Server outClientPrx);
    eSERVER_ERROR CreateBattleTestChannelAsync(out ChannelUid out_channelUid, out MultiGame.Server out_client_prx);
    /// <summary>
    /// The answer stays open while the search runs, until it succeeds, fails or
    /// LeaveQuickMatchingChannelAsync cancels it. A match brings the proxy, the scene, the players
    /// and the ladder points together.
    /// </summary>
    eSERVER_ERROR JoinQuickMatchingPVPChannelAsync(ePVPType pvp_type, out MultiGame.Server out_client_prx, out int out_scene_path_id,
        out List<NetPlayer> outPlayers, out List<PvPRankingWithLadderPoint> outLadderPoints);
    [Waiting("There is no battle of realms.")]
    eSERVER_ERROR JoinQuickMatchingBattleFieldChannelAsync(out MultiGame.Server out_client_prx);

    /// <summary>Ends the search; the call that searches then answers that it was cancelled.</summary>
    [OneWay] void LeaveQuickMatchingChannelAsync();

    /// <summary>
    /// The opponent is named by uid, and the answer holds no players or ladder points, unlike quick
    /// matching.
    /// </summary>
    eSERVER_ERROR JoinPVPCrimsonBattle(CharacterUid enemy_character_uid, out MultiGame.Server out_client_prx, out int out_scene_path_id);

    /// <summary>
    /// Others enter the room with out_channelUid, the only thing that JoinWaitingRoomChannelAsync
    /// takes.
    /// </summary>
    eSERVER_ERROR CreateWaitingRoomChannelAsync(eWaitingRoomMode waitingroom_mode, eWorldType world_type, int tblIdx, short level,
        out ChannelUid out_channelUid, out WaitingRoomChannel.Server out_channel_prx);
    /// <summary>
    /// The proxy alone brings no pushes; those begin once RegistClientCallbackAsync is called on
    /// it.
    /// </summary>
    eSERVER_ERROR JoinWaitingRoomChannelAsync(ChannelUid channelUid, out WaitingRoomChannel.Server out_channel_prx);

    /// <summary>
    /// The use count comes back with the code; Whisper returns only the code.
    /// </summary>
    eSERVER_ERROR ChatToServer(string msg, out t_chat_use_count outChatUseCount);
    eSERVER_ERROR Whisper(CharacterUid opposite_uid, string msg);
    eSERVER_ERROR PublicChatListAsync(out List<Chat.Channel> outChannelList);
    eSERVER_ERROR InviteChatListAsync(out List<Chat.Channel> outChannelList);
    /// <summary>
    /// PublicChatListAsync supplies the uids and busy states from which to pick preferChannelUid;
    /// outChannelUid names the channel joined.
    /// </summary>
    eSERVER_ERROR JoinPublicChatAsync(ChannelUid preferChannelUid, out ChannelUid outChannelUid, out Chat.IServer outChannelPrx);
    eSERVER_ERROR JoinInviteChatAsync(ChannelUid preferChannelUid, out ChannelUid outChannelUid, out Chat.IServer outChannelPrx);
    /// <summary>
    /// The guild chat is not chosen: no uid goes in, and only a name and the proxy come out.
    /// </summary>
    eSERVER_ERROR JoinGuildChatAsync(out string outChannelName, out Chat.IServer outChannelPrx);
}
