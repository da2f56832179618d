using System.Numerics;
using Engine;
using Gallery.Bodies;
using Game;
using Game.Tests.World.Commanders;

namespace Bench.Characters;

/// <summary>Players in full dress, monsters and people of the town, all before the camera.</summary>
internal static class Crowd
{
    private const int Players = 30, Monsters = 40, People = 30, Kinds = 3;
    private const int FirstMonster = 2001, FirstPerson = 1001;

    public static List<Commander> Gather()
    {
        Troupe.Gather();
        var tables = Global.StartRoutine(Meadow.ReadTables())!;
        while (!tables.Done) Host.Current.Tick();

        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.IsMain = true;
        camera.Far = 200;
        camera.Transform.Position = new Vector3(0, 12, -20);
        camera.Transform.LookAt(new Vector3(0, 0, 8));
        // A rig that carries no camera: the view stays on the whole crowd.
        new SceneObject("Rig").AddComponent<QXCameraMan>();

        var meadow = new Meadow();
        return [meadow.EnterOwn(), .. Enumerable.Range(1, Players + Monsters + People - 1).Select(number => Enter(meadow, number))];
    }

    /// <summary>Stops every component of the game, so that only the engine works on; tells how many there are.</summary>
    public static int LetGameRest()
    {
        var resting = Scenes.FindComponents<Component>().FindAll(component => component.GetType().Assembly == typeof(Global).Assembly);
        foreach (var component in resting) component.Enabled = false;
        return resting.Count;
    }

    private static Commander Enter(Meadow meadow, int number)
    {
        var place = new Vector3(number % 10 * 2 - 9, 0, number / 10 * 2 - 5);
        var (type, outfit, kind) = (Troupe.Classes[number % Troupe.Classes.Length], number / Troupe.Classes.Length % Kinds + 1, number % Kinds);
        return number switch
        {
            < Players => meadow.Enter<Player>(meadow.PlayerOf(type, place, outfit: outfit)),
            < Players + Monsters => meadow.Enter<Monster>(meadow.MonsterOf(FirstMonster + kind, place)),
            _ => meadow.Enter<NonPlayer>(meadow.PersonOf(FirstPerson + kind, place)),
        };
    }
}
