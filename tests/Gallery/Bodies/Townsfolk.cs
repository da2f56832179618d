/*
 * Sets up a small living scene in which two players walk, two people talk and a monster keeps
 * coming back, each driven by an endless routine. Begin prepares managers, tables, interface and
 * ground and returns the Meadow through which characters enter; Plates starts from it as well.
 * Finish serves the setup by running a routine to its end before the next step.
 */
using System.Collections;
using System.Numerics;
using Engine;
using Game;
using Game.Tests.World.Commanders;
using Gallery.Widgets;
using Maths;

namespace Gallery.Bodies;

[Exhibit("townsfolk", "Players, people of the town and a monster, as records bring them: they stroll, speak, fall and are gone")]
internal static class Townsfolk
{
    private const int Maud = 1001, Osk = 1002, TideCrab = 2001;

    public static void Build(Stage stage)
    {
        var meadow = Begin(stage);
        var own = meadow.EnterOwn(eCharacterClassType.Varnoth, new Vector3(-1, 0, 0.5f), yaw: 200);
        var friend = meadow.Enter<Player>(meadow.PlayerOf(eCharacterClassType.Quenlor, new Vector3(1.2f, 0, 0.8f), yaw: 215, outfit: 2));
        var maud = meadow.Enter<NonPlayer>(meadow.PersonOf(Maud, new Vector3(-3.2f, 0, 1.5f), yaw: 160));
        var osk = meadow.Enter<NonPlayer>(meadow.PersonOf(Osk, new Vector3(3.6f, 0, 2.4f), yaw: 190));
        // The three routines run side by side and never end by themselves, so they are started
        // here and not passed to Finish.
        own.StartRoutine(Stroll(own, friend));
        maud.StartRoutine(Talk(maud, osk));
        meadow.Level.StartRoutine(Fight(meadow));
    }

    /// <summary>A meadow with the page over a town.</summary>
    public static Meadow Begin(Stage stage)
    {
        // The order matters: Troupe.Gather starts the managers, which the steps after it reach
        // through Global, and the tables are read to the end before the interface opens and the
        // Meadow is made.
        stage.Camera.Owner.AddComponent<QXCameraMan>();
        Troupe.Gather();
        Finish(Meadow.ReadTables());
        Global.UIManager.InitLogin();
        Global.UIManager.OpenHUD<UITownHUD>();
        var meadow = new Meadow();
        Global.UIManager.hud!.Init();
        Global.UIManager.hud.OnGameStart();
        ShowGround(stage);
        return meadow;
    }

    /// <summary>There and back, side by side.</summary>
    private static IEnumerator Stroll(params Player[] players)
    {
        // Counts frames, not seconds: 70 standing, 70 along X, 70 standing, 70 back, and from
        // frame 280 the same again.
        for (var frame = 0; ; frame++)
        {
            var way = (frame / 70 % 4) switch { 0 => Vector3.Zero, 1 => Vector3.UnitX, 2 => Vector3.Zero, _ => -Vector3.UnitX };
            // The first player takes the way as it is and the others its opposite, so the two walk
            // towards each other or apart. Standing still is also sent as a move, of zero.
            foreach (var player in players) player.Movement.Move(way * (player == players[0] ? 1 : -1));
            yield return null;
        }
    }

    private static IEnumerator Talk(params NonPlayer[] people)
    {
        var plates = Global.UIManager.FindChildHUD<IngameHudManagerWidget>(eHUDName.ObjectHUD)!;
        while (true)
            foreach (var person in people)
            {
                // The text hangs on who comes first in the list; anyone else gets the second line.
                plates.ShowBubble(person, person == people[0] ? "Ninety-one lamps. One of me." : "Name, ship, cargo. In that order.", 3);
                yield return Wait.Seconds(2);
            }
    }

    /// <summary>A crab comes, falls and is gone, again and again.</summary>
    private static IEnumerator Fight(Meadow meadow)
    {
        while (true)
        {
            var crab = meadow.Enter<Monster>(meadow.MonsterOf(TideCrab, new Vector3(0.2f, 0, -1.6f), yaw: 150));
            yield return Wait.Seconds(4);
            // The fall is announced as an event for this crab's scene id, so the others on the
            // meadow are not meant by it.
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.SetState, CharacterState.Dead, crab.NetworkSceneId, -1);
            // The next crab enters only when this one compares equal to null, so this routine
            // never has two of them at once.
            yield return Wait.Until(() => crab == null);
        }
    }

    private static void ShowGround(Stage stage)
    {
        Stage.Add(Props.Box(1, 1, new Color(0.36f, 0.45f, 0.3f)), new Material("Lit"), new Vector3(0, -0.5f, 0)).Transform.LocalScale = new Vector3(60, 1, 60);
        stage.Camera.FieldOfView = 40;
        stage.Camera.Transform.Position = new Vector3(0, 3, -8);
        stage.Camera.Transform.LookAt(new Vector3(0, 1, 1));
    }

    /// <summary>
    /// Blocks the caller and ticks the host until the routine is done. Whatever else the host runs
    /// moves on as well, and steps without an end, such as those of Stroll, would never let it
    /// return.
    /// </summary>
    public static void Finish(IEnumerator steps)
    {
        var routine = Global.StartRoutine(steps)!;
        while (!routine.Done) Host.Current.Tick();
    }
}
