/*
 * Gives the map tests a player who has entered the shipped town, and the means to find, read and
 * press things on the screen. The constructor returns only after the loading screen is gone, so
 * tests can click at once. A click by text runs through Find and OnScreen to a real press of the
 * mouse at that point, followed by one frame.
 */
using System.Numerics;
using Engine.UI;
using Game.Tests.Ui;
using Game.Tests.World.Towns;

namespace Game.Tests.Features.Map;

/// <summary>A player in Lantern Quay as it is shipped, with a mouse and a keyboard.</summary>
public abstract class MapHost : TownHost
{
    protected const int Harbour = 1001, UpperTown = 1002, SaltFlats = 1101, BellRock = 1103, Noonrain = 1104;
    protected const int Tobb = 1010, TideCrab = 2001;

    protected MapHost() : base(ShippedContent)
    {
        Enter();
        // The number of frames that loading takes is not fixed, so this waits for the widget to go
        // instead of counting.
        FramesUntil(() => Scenes.FindComponent<LoadingWidget>() == null);
        Frames(1);
    }

    protected static UIMinimapWidget Widget => Global.UIManager.FindChildHUD<UIMinimapWidget>(eHUDName.Minimap)!;

    protected static UIExpandMap? OpenMap => Global.UIManager.GetUI<UIExpandMap>();

    protected static AutoMoveManager Walk => Global.AutoMoveManager;

    /// <summary>All that is written below something.</summary>
    protected static List<string> Texts(Component below) => below.Owner.GetComponentsInChildren<TextGraphic>().ConvertAll(text => text.Text);

    /// <summary>What bears a name or shows a text, and is not hidden.</summary>
    protected static Rect? Find(Component below, string text) =>
        below.Owner.GetComponentsInChildren<Rect>().Find(rect => rect.Name == text || rect.GetComponent<TextGraphic>()?.Text == text);

    /// <summary>
    /// The point is in the rect's own coordinates, its centre if none is given. It goes to world
    /// space first and then through the camera of the root canvas.
    /// </summary>
    protected static Vector2 OnScreen(Rect rect, Vector2? point = null) =>
        Rect.ToScreen(rect.ToWorld(new Vector3(point ?? rect.Center, 0)), rect.GetComponentInParent<Canvas>()!.Root.Camera);

    /// <summary>
    /// It is enough that one of the open popups contains the words somewhere in a text.
    /// </summary>
    protected static void AssertTold(string words) =>
        Assert.Contains(Scenes.FindComponents<UIMsgPopupBase>().SelectMany(Texts), text => text.Contains(words));

    protected static void AssertNear(Vector2 expected, Vector2 actual, float within = 0.5f) =>
        Assert.True(Vector2.Distance(expected, actual) <= within, $"{actual} is not near {expected}.");

    /// <summary>Opens a map as a screen with many of them would.</summary>
    protected UIExpandMap Open(eWorldType world, int zone, int level = -1)
    {
        var map = Global.UIManager.OpenUI<UIExpandMap>(false)!;
        map.SetMapInfo(world, zone, level, openFromMinimap: false);
        Frames(1);
        return map;
    }

    /// <summary>
    /// A missing text fails here with its name, not later with a click that hits nothing.
    /// </summary>
    protected void Click(Component below, string text) => Click(OnScreen(Find(below, text).Live() ?? throw new InvalidOperationException($"There is no {text}.")));

    /// <summary>
    /// The press goes to a place on the screen, so whatever lies on top there receives it. The
    /// frame afterwards lets it take effect.
    /// </summary>
    protected void Click(Vector2 screen)
    {
        Hand.Click(screen);
        Frames(1);
    }
}
