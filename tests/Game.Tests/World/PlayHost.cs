using System.Numerics;
using Engine.Backend.Null;
using Game.Tests.World.Commanders;

namespace Game.Tests.World;

/// <summary>A meadow with the own character, a camera that follows it and keys that lead it.</summary>
public abstract class PlayHost : CharacterHost
{
    private protected Meadow Meadow { get; private set; } = null!;

    protected Level Level { get; private set; } = null!;

    protected QXCameraMan Rig { get; private set; } = null!;

    protected Player Player { get; private set; } = null!;

    protected QXFollowCamera Follower => Level.GetGameMgr<BaseGameManager>()!.FollowCamera!;

    protected NullWindow Window => (NullWindow)Host.Settings.Window;

    /// <summary>Where the character stands, on the ground's plane.</summary>
    protected Vector2 Place => new(Player.Transform.Position.X, Player.Transform.Position.Z);

    /// <summary>The level of a zone begins, and the character stands in its middle and looks along z.</summary>
    protected void Begin(eWorldType world, int zone, eCharacterClassType type = eCharacterClassType.Varnoth)
    {
        Global.GameManager.IngameSetting.IngameID = zone;
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.IsMain = true;
        Rig = camera.Owner.AddComponent<QXCameraMan>();
        Meadow = new Meadow(world);
        Level = Meadow.Level;
        Player = Meadow.EnterOwn(type);
        Frames(30);
    }

    protected void End()
    {
        Global.ObjectManager.AllDestroy();
        EngineObject.Destroy(Level.Owner);
        EngineObject.Destroy(Rig.Owner);
        Frames(2);
    }

    protected void Hold(Key key, int frames)
    {
        Window.Press(key);
        Frames(frames);
        Window.Release(key);
    }
}
