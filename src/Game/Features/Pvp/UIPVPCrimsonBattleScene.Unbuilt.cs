using TBL.PvpCrimsonBattle;

namespace Game;

/// <summary>The lobby of the crimson battle.</summary>
public partial class UIPVPCrimsonBattleScene : UIScene
{
    public static BaseValue? GetBaseValue() => Unbuilt.Answer<BaseValue?>(null);

    /// <summary>The season that runs for the player.</summary>
    public static SeasonReward? GetSeasonData() => Unbuilt.Answer<SeasonReward?>(null);

    /// <summary>The points that the player has won today.</summary>
    public static int GetBattlePoint() => Unbuilt.Answer(0);

    /// <summary>False while the servers count the day; the player is told then.</summary>
    public static bool CheckMaintenance(Action? okButton) => Unbuilt.Answer(true);

    public static void OpenProfile(CharacterUid character_uid, string guild_name, int guild_mark) => Unbuilt.Tell();

    /// <summary>Forgets the opponents, so that others are looked for.</summary>
    public static void ResetRefresh() => Unbuilt.Tell();
}
