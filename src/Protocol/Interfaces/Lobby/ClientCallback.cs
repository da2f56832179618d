/*
 * The lobby pushes a player's records and notices through this callback, which the client hands
 * over in Router.RequestOutGameServer when it signs in. Init and Update calls carry tables,
 * friends and mail; notices such as whispers, sales or a kick come beside them. All but the party
 * invitation are one-way, so the lobby gets neither a result nor an error from them.
 */
using DB.game;
using DB.game.chat;
using DB.game.friend;
using DB.game.guild;
using DB.game.mail;
using DB.game.pc.guild;
using DB.game.pc.shared;
using DB.trade;
using MultiGame;
using Shared;
using WaitingRoomChannel;

namespace OutGame;

/// <summary>What the lobby tells a client wherever its player is.</summary>
[Interface(0xF92B5519)]
interface ClientCallback
{
    /// <summary>
    /// Tells only that the list changed; neither the version nor the list is sent.
    /// </summary>
    [OneWay] void OnChangedEventListVersion();
    [OneWay] void ShutdownServerRemainTime(TimeSpan remainTime);

    /// <summary>Somebody invites the player to a party.</summary>
    eSERVER_ERROR OnInviteWaitingRoom(string guid, WaitingRoomChannelBase waitingRoom, out eInviteReason outInviteWaitingRoom);

    /// <summary>
    /// Brings the room's proxy along, of the same type that JoinWaitingRoomChannelAsync returns.
    /// </summary>
    [OneWay] void OnReJoinWaitingRoom(WaitingRoomChannelBase waitingRoom, WaitingRoomChannel.Server server_prx);
    [OneWay] void RequestReConnect();
    /// <summary>
    /// UpdatePCTables carries the same type, so only the operation itself tells the two apart.
    /// </summary>
    [OneWay] void InitPCTables(PCTables pcTables);
    /// <summary>
    /// SetGuildTables has the same signature; mixing up the two would not show at compile time.
    /// </summary>
    [OneWay] void UpdateGuildTables(eGuildUpdateType updateType, GuildTables tables);
    [OneWay] void InitGuildTables(GuildTables guildTables);
    [OneWay] void InitPCSharedTables(PCSharedTables pcSharedTables);
    /// <summary>
    /// The guid ties this to the invitation that OnInviteWaitingRoom brought.
    /// </summary>
    [OneWay] void OnCancelInviteWaitingRoom(string guid);
    [OneWay] void KickOut();
    /// <summary>
    /// Carries no data; GameServer.GetGlobalBuffInfo returns the buffs.
    /// </summary>
    [OneWay] void OnChangedGlobalBuffData();
    [OneWay] void InitGuildInfo(GuildInfo guildInfo);
    [OneWay] void InitFriends(Friends friends);
    /// <summary>
    /// A sale arrives as a row of the sell log, the same type that GetMyTradeLogList returns, with
    /// one operation for each kind of goods.
    /// </summary>
    [OneWay] void OnTradeSellEquipmentItem(t_trade_log_sell_equip_item equipmentItemLog);
    [OneWay] void UpdatePcGuildInfo(eGuildUpdateType updateType, GuildInfo pc_guild_info);
    [OneWay] void SetGuildTables(eGuildUpdateType updateType, GuildTables tables);
    [Waiting("Clients know beforehand when prices change.")]
    [OneWay] void OnChangedEventCostDiscountData();
    [Waiting("UpdatePcGuildInfo tells it.")]
    [OneWay] void SetPcGuildInfo(eGuildUpdateType updateType, GuildInfo pc_guild_info);
    [OneWay] void UpdatePCSharedTables(PCSharedTables pcSharedTables);
    [OneWay] void OnWhisper(CharacterUid character_uid, string name, string msg);
    [OneWay] void OnTradeSellGuardian(t_trade_log_sell_guardian guardianLog);
    [OneWay] void InitMailTables(MailTables mailTables);

    /// <summary>So many players wait before this one.</summary>
    [Waiting("The service has room for all.")]
    [OneWay] void OnConnectionWaitingStatus(int remainUsers);

    /// <summary>
    /// The parameters are named like results but are plain inputs: the lobby sends all four lists.
    /// </summary>
    [OneWay]
    void OnMyTradeList(List<t_trade_character> outTradeCharacterList, List<t_trade_consume_item> outTradeConsumeItemList,
        List<t_trade_equip_item> outTradeEquipmentItemList, List<t_trade_guardian> outTradeGuardianList);
    [OneWay] void OnNotifier(eNotifierType type, NotifierInfo info);
    [OneWay]
    void OnChatFromServer(eChatType chatType, CharacterUid character_uid, string name, eCharacterClassType classType, short character_level,
        string msg);
    [OneWay] void OnTradeSellConsumeItem(t_trade_log_sell_consume_item consumeItemLog);
    [OneWay] void InitOfflineWhisperList(List<t_whisper> whisperList);
    [OneWay] void UpdateFriends(eFriendUpdateType updateType, Friends tables);
    [OneWay] void InitChatUseCountTables(List<t_chat_use_count> chatUseCount);
    [OneWay] void UpdateMailTables(bool isRefresh, MailTables mailTables);
    [OneWay] void UpdateRecentPlayZone(t_recent_play_zone recentPlayZone);
    [OneWay] void UpdatePCTables(PCTables tables);
    [OneWay] void ConnectionDuplicated();
    [OneWay] void SystemMessageNotify(string msg);
}
