/*
 * Builds a scene in which each player class acts out its scenes in a loop. Cast.Engage gives every
 * body the game's own animation parts, and the Actor component added afterwards drives them. The
 * managers are started before the first body is made, and a heading is tied to one of the actors.
 */
using System.Numerics;
using Engine;
using Engine.UI;
using Game;
using Gallery.Widgets;

namespace Gallery.Bodies;

[Exhibit("acting", "Each class stands, moves, fights, falls and poses, with the sounds and sparks that belong to it")]
internal static class Acting
{
    public static void Build(Stage stage)
    {
        Client.StartManagers();
        Global.IsInGame = true;
        Actor? first = null;
        for (var i = 0; i < Wardrobe.Players.Length; i++)
        {
            // Three stand in a row: number 4 gets x 0 and z 2.8.
            var place = new Vector3((i % 3 - 1) * 2.5f, 0, i / 3 * 2.8f);
            // One missing body ends the whole build, before camera and heading.
            if (Cast.Engage(Wardrobe.Players[i], place, yaw: 155) is not { } actor) return;
            first = actor.Owner.AddComponent<Actor>();
        }
        Wardrobe.Show(stage, 40, from: new Vector3(0, 3.9f, -7.6f), at: new Vector3(0, 0.9f, 1.1f));

        var canvas = new SceneObject("Canvas").AddComponent<Canvas>();
        canvas.Owner.AddComponent<CanvasScaler>();
        var title = ((Rect)Assets.Load<SceneObject>("UI_New/Blocks/Heading")!.Copy(canvas.Rect).Transform).Owner;
        title.AddComponent<SceneTitle>().Actor = first;
    }
}
