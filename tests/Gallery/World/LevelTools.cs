/*
 * Sets up three separate scenes around small helper components for level work: a walker with a
 * lamp and a route, a conversation, and a camera on a path. Each Build only creates objects and
 * fills in the fields of a component such as EnvironmentTester, ConversationTester or PathTest,
 * which then does the work. The walk and the flight share the level that Stroll.BuildPlace makes,
 * so their coordinates depend on its measures.
 */
using System.Numerics;
using dijkstras;
using Engine;
using Gallery.Bodies;
using Gallery.Widgets;
using Game;
using Maths;

namespace Gallery.World;

[Exhibit("level-walk", "A level without servers: walk with W, A, S and D, turn with the mouse; the lamp lights where one stands near it, dots show the ways")]
internal static class LevelWalk
{
    private const string Body = "Models/Players/Ashvel";

    public static void Build(Stage stage)
    {
        stage.Camera.Owner.AddComponent<QXCameraMan>();
        Troupe.Gather();
        Stroll.BuildPlace(new Material("Lit"));
        AddWalker();
        AddLamp(new Vector3(-2, 0, 3));
        // The points follow the level of Stroll: the third lies just before the stairs, which
        // begin at x = 3, and the last floats 0.2 above the terrace, whose top is at 1.6.
        AddRoute([new(-4, 0.2f, 2), new(0, 0.2f, 4), new(2.5f, 0.2f, 4), new(8, 1.8f, 4)]);
    }

    private static void AddWalker()
    {
        var walker = new SceneObject("Walker") { Layer = (int)eObjectLayer.Friend };
        // With a height of 1.7 and its centre at 0.85 the capsule ends at the object's origin, so
        // the walker's position is that of its feet.
        var body = walker.AddComponent<CapsuleCollider>();
        (body.Radius, body.Height, body.Center) = (0.35f, 1.7f, new Vector3(0, 0.85f, 0));
        // Kinematic, so that forces and gravity leave the walker alone and only code moves it.
        walker.AddComponent<RigidBody>().IsKinematic = true;
        var tester = walker.AddComponent<EnvironmentTester>();
        tester._defaultSpeed = 4;
        tester._actorObject = Assets.Load<SceneObject>(Body);
        // Part names are built on the body's path, as in "Models/Players/Ashvel_Head".
        tester._parts = [.. new[] { "Head", "Hair01", "Body01", "Weapon01" }.Select(part => Assets.Load<SceneObject>($"{Body}_{part}")!)];
        tester._animatorController = Assets.Load<AnimationController>(Body + "Town");
    }

    private static void AddLamp(Vector3 place)
    {
        var area = new SceneObject("Lamp");
        area.Transform.Position = place;
        var near = area.AddComponent<SphereCollider>();
        (near.Radius, near.IsTrigger) = (1.5f, true);
        var light = Stage.AddLantern(place + new Vector3(0, 2, 0), 5, new Color(1, 0.7f, 0.3f), 3);
        light.Owner.Name = "Spotlight";
        // The lamp was placed in world coordinates; keepWorld leaves it two units above the area's
        // centre when it becomes a child.
        light.Transform.SetParent(area.Transform, keepWorld: true);
        area.AddComponent<TriggerPointExample>();
    }

    private static void AddRoute(Vector3[] places)
    {
        var route = new SceneObject("Route");
        Node? last = null;
        foreach (var place in places)
        {
            var node = new SceneObject("Node", route.Transform).AddComponent<Node>();
            node.Transform.Position = place;
            // Links run one way, from each node to the next, so four places give three links and
            // the last node has none. The first node has no predecessor, hence the null check.
            last?.connections.Add(node);
            last = node;
        }
        route.AddComponent<DrawRoute>();
    }
}

[Exhibit("conversation-trial", "A conversation as designers try it, in the language that was asked for")]
internal static class ConversationTrial
{
    public static void Build(Stage stage)
    {
        Client.Start(stage);
        Troupe.OpenBundles();
        // The language is parsed by its exact enum name; an unknown one throws.
        var tester = new SceneObject("Tester").AddComponent<ConversationTester>();
        (tester.language, tester.conversation) = (Enum.Parse<DeviceLanguage>(Options.Language), 100);
    }
}

[Exhibit("level-flight", "The camera flies through a level along a path")]
internal static class LevelFlight
{
    public static void Build(Stage stage)
    {
        Stroll.BuildPlace(new Material("Lit"));
        stage.Camera.Owner.AddComponent<PathTest>().path = [new(0, 3, -10), new(4, 5, -6), new(2, 4, -3), new(-3, 3, -4)];
    }
}
