using DB;
using TBL.PvpCrimsonBattle;

namespace Game;

// What the duel's rules say of the player, also to other screens.
public partial class UIPVPCrimsonBattleScene
{
    private static OpponentSearch Search => InPlay.Of<OpponentSearch>();

    /// <summary>The player's own row among those around him; null before the lobby has asked.</summary>
    private static CommanderRankingPVPData? MyRankData => RankManager.ListRelativePVPCharacterList.Find(static row => IsOwn(row));

    public static BaseValue? GetBaseValue() => BaseValue.Array_.FirstOrDefault();

    /// <summary>The season that runs for the player, or the last one.</summary>
    public static SeasonReward? GetSeasonData() => PvpRules.SeasonOf(SeasonReward.Array_);

    public static int GetPVPCrimsonPlayCountMax() => GetBaseValue()?.MaxPVPCost ?? 0;

    /// <summary>The entries that the player has used today.</summary>
    public static int GetPVPCrimsonPlayCount() => GetResetData(eResetDateType.PvPPlayCount);

    public static int GetResetData(eResetDateType type) => RecordHost.Player.UsedCount(type, (int)ePVPType.CrimsonBattle);

    /// <summary>The points that the player has won today.</summary>
    public static int GetBattlePoint() => GetResetData(eResetDateType.PvPDailyPoint);

    /// <summary>False while the servers count the day; the player is told then.</summary>
    public static bool CheckMaintenance(Action? okButton) => GetBaseValue() is not { } rules || PvpRules.CheckMaintenance(rules.DailyStartTime, rules.DailyEndTime, okButton);

    /// <summary>Shows somebody of a list, and takes over how he looks by now.</summary>
    public static void OpenProfile(CharacterUid character_uid, string guild_name, int guild_mark)
    {
        if (Screens.GetUI<UIOtherCharacterProfilePage>() is null) OtherCharacterProfileManager.ShowOtherCharacterProfile(character_uid, OnEvent_OpenProfile, null);
    }

    /// <summary>Forgets the opponents, so that others are looked for.</summary>
    public static void ResetRefresh()
    {
        RankManager.ListRelativePVPCharacterList.Clear();
        RankManager.ListTopPVPCharacterList.Clear();
        ResetRefreshTime();
    }

    public static void ResetRefreshTime() => Search.NextTime = default;

    private static bool IsOwn(CommanderRankingPVPData row) => row.pvpRanking?.character_uid == RecordHost.Player.character_uid;

    private static void OnEvent_OpenProfile(UIOtherCharacterProfilePage page)
    {
        if (!page || page.InventoryCharacterTables is not { } shown || Screens.GetCurScene() is not UIPVPCrimsonBattleScene lobby) return;
        lobby.RefreshUserInfo(shown);
        lobby.LookAt(shown.character_uid);
    }
}
