using DB.game.guild;
using DB.game.pc.guild;
using UIExtension;

namespace Game;

// What the servers tell of guilds. Whole records take the place of those that are held; changes go into them.
public static partial class GuildManager
{
    internal const int Expelled = 20020455;
    private const int Thanks = 917000901;

    public static void InitGuildInfo(GuildInfo guildInfo, eGuildUpdateType updateType)
    {
        State.Info = guildInfo;
        InitRedDot();
        UpdatePlayerHUD();
        OnGuildInfoUpdate(updateType);
        Tell(updateType);
        UpdateAllHUD();
    }

    public static void InitGuildTables(GuildTables guildTables, eGuildUpdateType updateType)
    {
        State.Tables = guildTables;
        SortGuildMemberByAuthority(guildTables?.guild_member_list);
        InitRedDot();
        UpdatePlayerHUD();
        OnGuildTableUpdate(updateType, null, guildTables);
        Tell(updateType);
        UpdateAllHUD();
        Global.ChatManager.JoinGuildChannel();
        CallToRunningWar();
    }

    public static void UpdateGuildInfo(GuildInfo? guildInfo, eGuildUpdateType updateType)
    {
        if (guildInfo is null) return;
        OnGuildInfoUpdate(updateType);
        if (Info is { } held)
        {
            held.AffectedTables(guildInfo);
            held.ArrangeTables();
            OnRedDot(updateType);
            // Whether declined, lapsed or taken back: that it was the last invitation is known only now.
            RemoveRedDot(GuildRedDotType._INVATE_REQUEST);
            UpdatePlayerHUD();
        }
        else
        {
            InitGuildInfo(guildInfo, eGuildUpdateType.None);
        }
        UpdateAllHUD();
        Tell(updateType);
    }

    public static void UpdateGuildTables(GuildTables? guildTables, eGuildUpdateType updateType)
    {
        if (guildTables is null) return;
        OnGuildTableUpdate(updateType, Tables, guildTables);
        if (Tables is { } held)
        {
            var (hadGuild, lampstone) = (HasGuild(), UIGuildShopWidget.OwnLampstone);
            held.AffectedTables(guildTables);
            held.ArrangeTables();
            SortGuildMemberByAuthority(held.guild_member_list);
            if (updateType == eGuildUpdateType.MemberActivities) ThankFor(UIGuildShopWidget.OwnLampstone - lampstone);
            // The first one who asks, and that the last one was answered, is known only now.
            OnRedDot(updateType);
            RemoveRedDot(GuildRedDotType._JOIN_REQUEST);
            // The next guild will be new again, so this one does not count as seen.
            if (!HasGuild()) State.RedDots.Remove(GuildRedDotType._JOIN);
            UpdatePlayerHUD();
            // Who founds or joins a guild by his own request hears of it in the answer alone.
            if (!hadGuild)
            {
                Global.ChatManager.JoinGuildChannel();
                CallToRunningWar();
            }
        }
        else
        {
            InitGuildTables(guildTables, eGuildUpdateType.None);
        }
        UpdateAllHUD();
        Tell(updateType, guildTables);
    }

    /// <summary>Who wins a battle serves his guild, too, and would not know it otherwise. He hears of it when he has left: until then the victory is his.</summary>
    private static void ThankFor(int lampstone)
    {
        if (lampstone > 0 && Level.Instance.Live()?.GetGameMgr<BattleGameManager>() != null) UIManager.TellOnArrival(Thanks, lampstone);
    }

    public static void UpdateGuildMemberOnlineState(CharacterUid uid, bool isOnline)
    {
        if (GetGuildMemberInfo(uid) is { } member) member.is_online = isOnline;
    }

    /// <summary>The guild stands on the own name plate, too.</summary>
    public static void UpdatePlayerHUD() => OwnPlayer.Current.Live()?.UpdateHudUI();

    private static void UpdateAllHUD() => Level.Instance.Live()?.CommanderMgr.Live()?.UpdateKindAll(static character => character.UpdateHudUI());

    private static void Tell(params object[] change) => Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.GuildInfoChange, change);

    private static void OnGuildInfoUpdate(eGuildUpdateType updateType)
    {
        LeaveLostTerritory(updateType);
        OnRedDot(updateType);
    }

    /// <param name="prevGuildTable">As it was before the change; none when all is new.</param>
    private static void OnGuildTableUpdate(eGuildUpdateType updateType, GuildTables? prevGuildTable, GuildTables? updateGuildTable)
    {
        LeaveLostTerritory(updateType);
        if (updateType is eGuildUpdateType.MineMineralUpdate or eGuildUpdateType.MineWarMiningGetMineralUpdate
            or eGuildUpdateType.MineWarPlayerKillGetMineralUpdate or eGuildUpdateType.MineWarRewardGetMineralUpdate)
            OnMineMineralUpdate(prevGuildTable, updateGuildTable);
        else if (updateType == eGuildUpdateType.MineMatchingUpdate)
            OnMineMatchingUpdate(updateGuildTable);
        OnRedDot(updateType);
    }

    private static void LeaveLostTerritory(eGuildUpdateType updateType)
    {
        if (updateType == eGuildUpdateType.MemberQuit) OnGuildMemberQuit();
        else if (updateType == eGuildUpdateType.MemberKickOut) OnGuildMemberKickOut();
    }

    public static void OnGuildMemberQuit() => LeaveGrounds("").LeaveRunning();

    public static void OnGuildMemberKickOut() => LeaveGrounds(TextExtension.GetMessageText(Expelled)).LeaveRunning();

    /// <summary>Who has left the guild has no place in its territory. While that still loads, there is no way back.</summary>
    private static async Task LeaveGrounds(string message)
    {
        while (BaseGameManager.IsLeaving) await Task.Yield();
        if (HasGuild() || Global.GameManager.IngameSetting.WorldType != eWorldType.Guild) return;
        if (message.Length > 0) Global.GameManager.IngameSetting.OpenMessage = message;
        Level.Instance.Live()?.BaseGameMgr.Live()?.OutgameTransition_RecentPlayZone();
    }
}
