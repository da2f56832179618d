using MultiGame.GuardianRun;
using UIExtension;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>What several screens of the race write alike.</summary>
internal static class RaceTexts
{
    private const int Units = 68500011;

    private static readonly TimeSpan s_soon = TimeSpan.FromMinutes(1);

    public static string NameOf(GuardianRow guardian) => TextExtension.GetText(guardian.Name);

    public static string OfUnits(int count) => TextExtension.GetText(Units, count.ToString("N0"));

    /// <summary>The time until a race begins, and whether it is short.</summary>
    public static (string Text, bool IsShort) OfTime(TimeSpan left, string over) => left < TimeSpan.Zero ? (over, false) : ($"{left.Minutes:00} : {left.Seconds:00}", left < s_soon);

    public static void Show(this SceneObject?[] conditions, eGuardianRunConditionType? condition)
    {
        for (var i = 0; i < conditions.Length; i++) conditions[i].Show(i + 1 == (int?)condition);
    }

    /// <summary>The colour of a runner's lane; none while its body is not there.</summary>
    public static Color? ColorOf(GuardianFestivalGameManager.GuardianRunnerInfo runner) =>
        Global.ObjectManager.FindByNID<GuardianRunner>(runner.networkSceneId)?.GetLaneNumberColor();
}
