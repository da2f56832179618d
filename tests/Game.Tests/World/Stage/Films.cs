using System.Numerics;
using TBL.PathInfoTable;

namespace Game.Tests.World.Stage;

internal static class Films
{
    /// <summary>A boss without a film of his own comes where the character stands.</summary>
    public static void Begin(int film)
    {
        var row = CutScenePath.Map_[film];
        if (!row.IsBoss) Main.Instance.PlayCutScene(row, false, null);
        else if (row.GameCutScenePath.Length > 0) CutSceneTimeline.GetCutSceneTimeline(row.GameCutScenePath)!.StartCutScene(film, null);
        else Global.StartRoutine(CutSceneTimeline.DefaultCutScene(film, OwnPlayer.Current!.Transform.Position, Quaternion.Identity, null));
    }
}
