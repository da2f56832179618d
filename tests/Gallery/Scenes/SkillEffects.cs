/*
 * Plays the effects named by four skill tables, side by side and over and over. Build reads the
 * tables, gathers the names, loads a template for each and gives it a Repeating component that
 * starts it anew every 1.2 seconds.
 */
using System.Numerics;
using Engine;
using Gallery.Bodies;
using Gallery.World;
using Gallery.Widgets;
using Game;
using Maths;
using TBL.Skill;

namespace Gallery.Scenes;

[Exhibit("skill-effects", "The warnings, areas and hits that the rows of skills name")]
internal static class SkillEffects
{
    private const int Columns = 4;
    private const float Apart = 6;

    public static void Build(Stage stage)
    {
        Troupe.Gather();
        Client.Read<Loader>();
        stage.TurnToNight();
        Stage.Add(Props.Ground(60, 60, new Color(0.55f, 0.6f, 0.42f)), new Material("Lit"), Vector3.Zero).Owner.Layer = 19;
        stage.Camera.Transform.Position = new Vector3(0, 9, -13);
        stage.Camera.Transform.LookAt(new Vector3(0, 0, -1));

        var names = Indicator.Array_.Select(row => row.EffectResourcePath)
            .Concat(CycleHit.Array_.Select(row => row.EffectResourcePath))
            .Concat(TargetHit.Array_.Select(row => row.ApplyCollider))
            .Concat(TBL.Skill.Attack.Array_.Select(row => row.HitFXResourceName));
        // Empty names are skipped, and a name found in several rows or tables is shown once.
        foreach (var (index, name) in names.Where(name => name.Length > 0).Distinct().Index())
        {
            // The first row stands at x = -9, -3, 3 and 9. Later rows are nearer to the camera and
            // drawn in to 0.6 of that, -5.4 to 5.4, to stay in view.
            var place = new Vector3((index % Columns - 1.5f) * Apart * (index < Columns ? 1 : 0.6f), 0.4f, 3 - index / Columns * Apart);
            var template = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(name)!;
            var again = new SceneObject(name).AddComponent<Repeating>();
            (again.Every, again.Action) = (1.2f, () => EffectSheets.Begin(template, place));
        }
    }
}
