using DB.game;
using DB.game.chat;
using DB.game.friend;
using DB.game.guild;
using DB.game.mail;
using DB.game.pc.guild;
using DB.game.pc.shared;
using DB.trade;
using ZozivuVIR;

namespace Game;

// Records that the servers changed, each handed to who keeps them.
public partial class BaseNetworkManager
{
    private void OnNetInitPCTables(PCTables pcTables, Current _)
    {
        Global.DataManager.SetGameDataTables(pcTables);
        Global.QuestManager.Init(pcTables.quest);
        Global.EventRewardManager.RefreshInfo();
        Global.RepeatMissionManager.Initialize();
        Global.GuardianExplorationInfoManager.Initialize();
        GameNotificationManager.Initialize();
    }

    private void OnNetInitSharedTables(PCSharedTables sharedTables, Current _) => Global.DataManager.SetSharedTables(sharedTables);

    private void UpdatePCTables(PCTables tables, Current _) => Try("Merging records", () => Global.DataManager.GameDataTable = tables);

    private void UpdateSharedTables(PCSharedTables sharedTables, Current _) => Global.DataManager.UpdateSharedTables(sharedTables);

    private void UpdateRecentPlayZone(t_recent_play_zone table, Current _) => Try("Merging the recent zone", () => Merge(table));

    private void OnNetInitMailTables(MailTables mail, Current _) => Global.DataManager.SetMailTables(mail);

    private void UpdateMailTables(bool isRefresh, MailTables tables, Current _)
    {
        if (isRefresh) Global.DataManager.SetMailTables(tables);
        else Global.DataManager.UpdateMailTables(tables, showRewardFailMsg: true);
    }

    private void OnNetInitFriendTables(Friends friends, Current _) => FriendManager.InitFriend(friends);

    private void UpdateFriends(eFriendUpdateType updateType, Friends tables, Current _) => FriendManager.UpdateFriend(tables, updateType);

    private void OnNetInitGuildInfo(GuildInfo guildInfo, Current _) => GuildManager.InitGuildInfo(guildInfo, eGuildUpdateType.None);

    private void SetPcGuildInfo(eGuildUpdateType updateType, GuildInfo pc_guild_info, Current _) => GuildManager.InitGuildInfo(pc_guild_info, updateType);

    private void UpdatePcGuildInfo(eGuildUpdateType updateType, GuildInfo pc_guild_info, Current _) =>
        GuildManager.UpdateGuildInfo(pc_guild_info, updateType);

    private void OnNetInitGuildTables(GuildTables guildTables, Current _) => GuildManager.InitGuildTables(guildTables, eGuildUpdateType.None);

    private void SetGuildTables(eGuildUpdateType updateType, GuildTables tables, Current _) => GuildManager.InitGuildTables(tables, updateType);

    private void UpdateGuildTables(eGuildUpdateType updateType, GuildTables tables, Current _) => GuildManager.UpdateGuildTables(tables, updateType);

    private void OnNetInitChatUseCountTables(List<t_chat_use_count> chatUseCount, Current _) => Global.ChatManager.SetGradeList(chatUseCount);

    private void OnMyTradeList(
        List<t_trade_character> outTradeCharacterList, List<t_trade_consume_item> outTradeConsumeItemList, List<t_trade_equip_item> outTradeEquipmentItemList,
        List<t_trade_guardian> outTradeGuardianList, Current _) =>
        ItemTradeManager.UpdateMyTradeList(outTradeCharacterList, outTradeConsumeItemList, outTradeEquipmentItemList, outTradeGuardianList);

    private void OnTradeEquipItemSell(t_trade_log_sell_equip_item log, Current _) => NoteSale(log.trade_uid, log.sold_out_date, log);

    private void OnTradeConsumeItemSell(t_trade_log_sell_consume_item log, Current _) => NoteSale(log.trade_uid, log.sold_out_date, log);

    private void OnTradeGuardianSell(t_trade_log_sell_guardian log, Current _) => NoteSale(log.trade_uid, log.sold_out_date, log);

    private static void NoteSale(TradeUid trade, DateTime soldOut, object log)
    {
        ItemTradeManager.AddTradeLogList(trade, soldOut, log);
        ItemTradeManager.UpdateTradeStatus(trade, eTradeStatus.SoldOut);
    }

    private void OnEventListVersionChanged(Current _) => Global.EventRewardManager.EventInfoChanged();

    private void OnChangeGlobalBuffData(Current _) => Global.GameManager.IngameSetting.UpdateGlobalBuffList();

    private void OnChangeEventCostDiscountList(Current _) => Global.GameManager.IngameSetting.UpdateEventCostDiscountList();

    private static void Try(string what, Action merge)
    {
        try
        {
            merge();
        }
        catch (Exception error)
        {
            Log.Exception(error, what);
        }
    }
}
