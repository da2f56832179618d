/*
 * Lines up seven bodies at night, each under a different effect and with a caption below. The
 * table s_shown pairs a way to enter with a way to show, and Build uses them in two passes: all
 * bodies enter first, then one tick passes, then the effects start. Most effects are kept going by
 * Repeat, which hangs a Repeating on the body. Build ends by running the host forward unseen, so
 * that the first visible picture catches the effects midway.
 */
using System.Numerics;
using Engine;
using Engine.Text;
using Engine.UI;
using Game;
using Maths;
using MultiGame;

namespace Gallery.Bodies;

[Exhibit("body-effects", "What battle and craft do to a body: hits, death, arrival, ghosts, speed and enchanted arms")]
internal static class Transformations
{
    private const int TideCrab = 101;
    private const float Apart = 1.9f;

    /// <summary>By then the crab is half gone.</summary>
    private const int FramesBefore = 238;

    /// <summary>
    /// Enter only makes the body and Show starts its effect, because the parts that Show receives
    /// are fetched after a tick. The enchanted bodies need no Show: their look follows from the
    /// enchant level given on entering.
    /// </summary>
    private static readonly (string Name, Func<Vector3, ActorObject> Enter, Action<ActorObject, CharacterRootPart> Show)[] s_shown =
    [
        ("Hit", place => Troupe.Enter(eCharacterClassType.Varnoth, 2, place, 165), (body, parts) => Repeat(body, 0.5f, parts.ActivateDamageEffect)),
        ("Death", place => Troupe.Enter(TideCrab, eObjectType.MONSTER, place, 160), (body, parts) => Repeat(body, 6, parts.StartDeathEffect)),
        ("Arrival", place => Troupe.Enter(eCharacterClassType.Tovira, 2, place, 170), (body, _) => Repeat(body, 0.48f, () => Appear(body))),
        ("Ghost", place => Troupe.Enter(eCharacterClassType.Nimsa, 1, place, 180), (body, parts) => Repeat(body, 0, () => parts.SetTransparent(Wave(0.25f, 0.75f)))),
        ("Speed", place => Troupe.Enter(eCharacterClassType.Kesso, 1, place, 250), Dash),
        ("Enchanted +6", place => Troupe.Enter(eCharacterClassType.Tovira, 3, place, 200, enchant: 6), (_, _) => { }),
        ("Enchanted +9", place => Troupe.Enter(eCharacterClassType.Ashvel, 3, place, 195, enchant: 9), (_, _) => { }),
    ];

    public static void Build(Stage stage)
    {
        Troupe.Gather();
        stage.TurnToNight();
        stage.Sun.Intensity = 0.6f;
        Stage.Add(Props.Ground(60, 30, new Color(0.36f, 0.4f, 0.5f)), new Material("Lit"), Vector3.Zero);
        stage.Camera.FieldOfView = 26;
        stage.Camera.Transform.Position = new Vector3(0, 2.6f, -16.5f);
        stage.Camera.Transform.LookAt(new Vector3(0, 0.85f, 0));
        for (var i = -1; i <= 1; i++) Stage.AddLantern(new Vector3(i * 5, 3.2f, -2.6f), 8, new Color(1, 0.84f, 0.66f), 0.9f);

        var canvas = new SceneObject("Canvas").AddComponent<Canvas>();
        canvas.Owner.AddComponent<CanvasScaler>();
        // Centres the line for any number of entries: seven stand from -5.7 to 5.7. ToArray
        // matters, as a lazy query would enter the bodies anew each time it was read.
        var bodies = s_shown.Select((shown, i) => shown.Enter(new Vector3((i - (s_shown.Length - 1) / 2f) * Apart, 0, 0))).ToArray();
        // The caption needs the body's place on screen as a share of the width, so the camera must
        // have its final view by now. A body seen at pixel 320 of 1280 gives 0.25.
        for (var i = 0; i < bodies.Length; i++)
            Caption(canvas, s_shown[i].Name, stage.Camera.WorldToScreen(bodies[i].TF.Position).X / stage.Camera.PixelWidth);

        // With no layers the camera draws none of the bodies during the ticks that follow; -1 sets
        // all layers again at the end.
        stage.Camera.Layers = 0;
        Host.Current.Tick();
        // The order of bodies is that of s_shown, so one index serves both.
        for (var i = 0; i < bodies.Length; i++) s_shown[i].Show(bodies[i], bodies[i]._partsModule!);
        for (var i = 0; i < FramesBefore; i++) Host.Current.Tick();
        stage.Camera.Layers = -1;
    }

    /// <summary>
    /// The targets on the left are evaluated in order before anything is assigned: AddComponent
    /// comes first, and GetComponent then finds the new component. This counts on one Repeating to
    /// a body. The action first runs on the component's first frame, as its wait starts at zero.
    /// </summary>
    private static void Repeat(ActorObject body, float every, Action action) => (body.Owner.AddComponent<Repeating>().Action, body.GetComponent<Repeating>()!.Every) = (action, every);

    private static void Appear(ActorObject body)
    {
        foreach (var effector in body.Owner.GetComponentsInChildren<MaterialEffector>()) effector.StartFadeIn();
    }

    private static void Dash(ActorObject body, CharacterRootPart parts)
    {
        // Taken once, so that the swing stays around the starting place; reading the position in
        // the action would let the body drift.
        var middle = body.TF.Position;
        foreach (var state in (int[])[CharacterAnimatorHash.Run, CharacterAnimatorHash.Sprint]) body._animationModule!.PlayAnimState(state, 0);
        parts.StartMotionBlur(duration: 0, interval: 0.07f, lifeTime: 0.4f, new Color(0.45f, 0.8f, 1));
        Repeat(body, 0, () =>
        {
            var next = middle + new Vector3(Wave(-0.75f, 0.75f), 0, 0);
            // The body still stands at its last position while the angle is worked out, so
            // comparing the two tells the direction: growing X turns it to 100 degrees, anything
            // else to 260.
            body.SetPositionAndRotation(next, Rotation.FromEuler(0, next.X > body.TF.Position.X ? 100 : 260));
        });
    }

    /// <summary>
    /// Brings the sine from -1..1 to 0..1 and then to the given range: from 0.25 to 0.75, a sine of
    /// 0 gives 0.5 and a sine of 1 gives 0.75. All callers share the clock and so swing together.
    /// </summary>
    private static float Wave(float from, float to) => float.Lerp(from, to, MathF.Sin((float)Clock.GameTime * 2.4f) * 0.5f + 0.5f);

    /// <param name="share">The place from the left edge to the right one, 0 to 1.</param>
    private static void Caption(Canvas canvas, string text, float share)
    {
        var label = Assets.Load<SceneObject>("UI_New/Blocks/Heading")!.Copy(canvas.Rect).GetComponent<RichText>()!;
        label.Text = text;
        label.Alignment = Alignment.MiddleCenter;
        // Both anchors sit at the same share, so the label keeps its width and its place under the
        // body if the canvas has another size than the screen.
        label.Rect.SetAnchors(new Vector2(share, 0), new Vector2(share, 0));
        label.Rect.AnchoredPosition = new Vector2(0, 96);
    }
}
