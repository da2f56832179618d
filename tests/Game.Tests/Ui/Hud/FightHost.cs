/*
 * Sets up a main camera, a hunting field with its page, the own character and a crab, then calls
 * Init on the page once both have entered.
 */
using System.Numerics;
using Game.Tests.World.Commanders;

namespace Game.Tests.Ui.Hud;

/// <summary>A field with its page, the own character and a crab before it.</summary>
public abstract class FightHost : CharacterHost
{
    private const int TideCrab = 2001;

    protected FightHost()
    {
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.IsMain = true;
        camera.Transform.Position = new Vector3(0, 3, -8);
        camera.Transform.LookAt(new Vector3(0, 1, 4));
        Meadow = new Meadow(eWorldType.HuntingField);
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        Own = Meadow.EnterOwn();
        Crab = Meadow.Enter<Monster>(Meadow.MonsterOf(TideCrab, new Vector3(0, 0, 3)));
        Global.UIManager.hud!.Init();
        Frames(2);
    }

    private protected Meadow Meadow { get; }

    protected Player Own { get; }

    protected Monster Crab { get; }

    /// <summary>
    /// Searches at each call, so after a change of page a part must be fetched again. A missing
    /// part comes back as null despite the return type.
    /// </summary>
    protected static T Part<T>(eHUDName name) where T : UIHUD => Global.UIManager.FindChildHUD<T>(name)!;
}
