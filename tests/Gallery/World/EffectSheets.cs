/*
 * Renders contact sheets: six copies of one move or effect stand in a row, each caught at a
 * different age, and the frame is saved as a PNG. Take opens one window and passes it to
 * TakeMoves, once for each player model, and to TakeEffects. Both filter their names first, then
 * open their own graphics and Host through Open and call Photograph for each picture. Photograph
 * knows nothing of what it shows: it calls the given action with a place's index when that place
 * has to begin. Pictures of one Host follow each other in the same scene, so each must clear up
 * for the next.
 */
using System.Numerics;
using Engine;
using Engine.Backend.Raylib;
using Gallery.Bodies;
using Gallery.Widgets;
using Game;
using Maths;

namespace Gallery.World;

/// <summary>Takes one picture of every stroke and skill of the players, and of every effect by itself: six moments side by side.</summary>
internal static class EffectSheets
{
    private const int Moments = 6;
    /// <summary>
    /// World units between two neighbours. Open derives the camera's size from it, so the row keeps
    /// filling the picture when it changes.
    /// </summary>
    private const float Apart = 3.7f;
    private const int Width = 1920, Height = 440;

    private static readonly string[] s_moves = ["ACombo01", "ACombo02", "ACombo03", "Skill01", "Skill02", "Skill03", "Skill04", "Skill05"];

    /// <param name="only">Leaves out every picture whose name lacks this.</param>
    public static void Take(string folder, string only)
    {
        using var window = new RaylibWindow("Gallery", Width, Height);
        foreach (var path in Wardrobe.Players) TakeMoves(path, folder, only, window);
        TakeEffects(folder, only, window);
    }

    private static void TakeMoves(string path, string folder, string only, RaylibWindow window)
    {
        // This filter heeds upper and lower case, unlike the one for effects. An empty text
        // matches each move.
        var wanted = s_moves.Where(move => $"{Path.GetFileName(path)}_{move}".Contains(only)).ToArray();
        if (wanted.Length == 0) return;
        using var graphics = new RaylibGraphics(window);
        using var host = Open(window, graphics);
        var actors = Enumerable.Range(0, Moments).Select(i => Cast.Engage(path, PlaceOf(i), yaw: 130)!).ToArray();
        foreach (var move in wanted)
        {
            var state = TextHash.Of(move);
            // All six actors come from the same path, so the clip length of the first holds for
            // the others. A controller without a clip of this name makes First throw.
            var length = actors[0].GetComponentInChildren<Animator>()!.Controller!.Clips.First(clip => clip.Name == move).Length;
            // The actors are used again for each move, so any shift or turn that the last one left
            // is undone here.
            for (var i = 0; i < Moments; i++) actors[i].SetPositionAndRotation(PlaceOf(i), Rotation.FromEuler(0, 130));
            Photograph(host, window, Path.Combine(folder, $"{Path.GetFileName(path)}_{move}.png"), length, i => actors[i]._animationModule!.PlayAnimState(state, 0));
        }
    }

    private static void TakeEffects(string folder, string only, RaylibWindow window)
    {
        // Turns file paths into asset names: relative to the content folder and without the
        // extension. The filter sees that whole relative name, folders included.
        var names = Directory.EnumerateFiles(Path.Combine(Options.Content, "effects"), "fx_*", SearchOption.AllDirectories)
            .Concat(Directory.EnumerateFiles(Path.Combine(Options.Content, "fx_prefabs"), "*", SearchOption.AllDirectories))
            .Select(file => Path.ChangeExtension(Path.GetRelativePath(Options.Content, file), null)).Where(name => name.Contains(only, StringComparison.OrdinalIgnoreCase)).Order().ToArray();
        if (names.Length == 0) return;
        using var graphics = new RaylibGraphics(window);
        using var host = Open(window, graphics);
        foreach (var name in names)
        {
            // A name that does not load as a SceneObject gets no picture.
            if (Assets.Load<SceneObject>(name) is not { } template) continue;
            // The length is the first positive value of forceEndLife and lifeTime, or one second
            // when neither is given.
            var length = template.GetComponent<FxRoot>() is { forceEndLife: > 0 and var life } ? life : template.GetComponent<RecycleObject>() is { lifeTime: > 0 and var time } ? time : 1;
            // Effects with "hit" in their name are lifted one unit above the ground.
            Photograph(host, window, Path.Combine(folder, Path.GetFileName(name) + ".png"), length, i => Begin(template, PlaceOf(i) + new Vector3(0, name.Contains("hit") ? 1 : 0, 0)));
        }
    }

    /// <summary>Plays an effect as the game would.</summary>
    public static void Begin(SceneObject template, Vector3 place)
    {
        var turn = Rotation.FromEuler(0, 130);
        // A template with a RecycleObject is drawn from the RecycleManager, any other is copied.
        var started = template.GetComponent<RecycleObject>() ? Global.RecycleManager.GetInstance(template, place, turn, null, activate: true)!.Owner : template.Copy(place, turn);
        if (started.GetComponent<TimedIndicator>() is not { } mark) return;
        (mark.delayTime, mark.showTime, mark.progressTime, mark.lifeTime) = (0, 0.2f, 0.7f, 0.8f);
        (mark.Scale, mark.Width, mark.Angle) = (3.4f, 1.4f, mark is ArcIndicator ? 100 : 360);
        // The times and sizes above must be set before this call, since an indicator has no caller
        // here that would give them. Only an ArcIndicator gets a narrower angle.
        mark.OnShow();
    }

    /// <summary>
    /// The caller disposes of the Host, and does so before the graphics, because using declarations
    /// end in reverse order.
    /// </summary>
    private static Host Open(RaylibWindow window, RaylibGraphics graphics)
    {
        var host = new Host(new HostSettings { Window = window, Graphics = graphics, ContentFolder = Options.Content });
        var stage = new Stage();
        Client.StartManagers();
        Global.IsInGame = true;
        Stage.Add(Props.Ground(80, 60, new Color(0.62f, 0.6f, 0.5f)), new Material("Lit"), Vector3.Zero, "Ground").Owner.Layer = (int)eObjectLayer.Ground;
        (stage.Camera.Orthographic, stage.Camera.OrthographicSize) = (true, Apart * Moments * Height / Width / 2);
        // With the orthographic size above, 3.7 * 6 * 440 / 1920 / 2 or about 2.54, the view is
        // 22.2 units wide, so each moment owns 3.7 units or 320 pixels.
        stage.Camera.Transform.Position = new Vector3(0, 7.2f, -15);
        stage.Camera.Transform.LookAt(new Vector3(0, 1.4f, 0));
        return host;
    }

    /// <summary>
    /// Centres the row on x = 0: the places run from -9.25 to 9.25. The 2f keeps the half in 2.5.
    /// </summary>
    private static Vector3 PlaceOf(int moment) => new((moment - (Moments - 1) / 2f) * Apart, 0, 0);

    /// <summary>Begins at each place so early that the picture finds all of them at their moments.</summary>
    private static void Photograph(Host host, RaylibWindow window, string file, float seconds, Action<int> begin)
    {
        // Counts sixty ticks to a second. For one second the places begin at frames 52, 43, 35,
        // 26, 18 and 9, so in frame 60 they are 8, 17, 25, 34, 42 and 51 frames old. Neither the
        // very start nor the very end is shown.
        var frames = (int)(seconds * 60);
        for (var frame = 0; frame <= frames; frame++)
        {
            for (var i = 0; i < Moments; i++)
                if (frame == frames - frames * (i + 1) / (Moments + 1)) begin(i);
            // Set ahead of the last Tick, so that this tick's frame is the one saved.
            if (frame == frames) window.Screenshot = file;
            host.Tick();
        }
        // What lasts until somebody ends it would stand in the next picture, too.
        foreach (var effect in Engine.Scenes.FindComponents<RecycleObject>()) effect.Destroy(isImmediately: true);
        // Half a second passes without a picture, so that leftovers of this one can go before the
        // next begins.
        for (var rest = 0; rest < 30; rest++) host.Tick();
    }
}
