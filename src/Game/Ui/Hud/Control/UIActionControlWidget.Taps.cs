/*
 * Lets the player tap on a person or another player in the world. OnCreated subscribes OnTapWorld
 * to the camera's touch area, and FindTapped turns the screen point into the somebody who is
 * meant. For another player a popup opens; for a NonPlayer the routine GoAndTalk walks there if
 * needed and hands over to PressWhenOffered. That one waits for the buttons to appear and then
 * runs the given press on them.
 */
using System.Collections;
using System.Numerics;
using MultiGame;

namespace Game;

// Whoever taps on somebody wants something of him.
public partial class UIActionControlWidget
{
    private const float Finger = 0.4f, Farthest = 40;

    /// <summary>A name floats so far above its owner, in heights of the picture.</summary>
    private const float NameAbove = 0.07f;
    private const float SecondsToBeNoticed = 1;
    /// <summary>
    /// Layer numbers become bits here, since the physics queries take a mask.
    /// </summary>
    private const int People = 1 << (int)eObjectLayer.Friend;
    private const int Walls = 1 << (int)eObjectLayer.Ground | 1 << (int)eObjectLayer.Wall | 1 << (int)eObjectLayer.Obstacle;

    /// <summary>
    /// Reused by every tap, so only the first count entries belong to the present one; it holds at
    /// most 16 hits.
    /// </summary>
    private readonly RayHit[] _tapped = new RayHit[16];
    private CameraTouch? _world;

    /// <summary>People notice a moment later who has come.</summary>
    /// <param name="wanted">Somebody else may stand nearer.</param>
    public static IEnumerator PressWhenOffered(NonPlayer? wanted, Action<UIActionControlWidget> press)
    {
        // Checked once a frame; if no button shows within this time, the routine ends without
        // pressing.
        var end = Clock.GameTime + SecondsToBeNoticed;
        while (Clock.GameTime < end)
        {
            if (Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl).Live() is not { } actions) yield break;
            if (actions.IsShowInteractButton())
            {
                if (Global.UIManager.IsNetworkCommunicationProgress()) yield break;
                // Init replaces the offer of somebody nearer. With wanted null or out of reach,
                // press gets whatever is offered.
                if (wanted.Live() is { } person && !ReferenceEquals(actions.InteractObject, person) && person.IsWithinReach()) actions.Init(person);
                press(actions);
                yield break;
            }
            yield return null;
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _world = Global.UIManager.uiCameraStick?.cameraTouch;
        _world?.onClickEvent += OnTapWorld;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Uses the reference kept from OnCreated, so the handler leaves the same object it was
        // added to.
        _world?.onClickEvent -= OnTapWorld;
    }

    /// <summary>In a fight a tap beside a monster must not lead away.</summary>
    private void OnTapWorld(Vector2 place)
    {
        if (!Global.UIManager.IsWorldInFront || !Global.GuideNotificationManager.IsPeaceful) return;
        // The second try, made only when the first finds nobody, looks below the tap for the owner
        // of a tapped name: 70 pixels lower on a screen 1000 high.
        switch (FindTapped(place) ?? FindTapped(place - Vector2.UnitY * NameAbove * Screen.Height))
        {
            case NonPlayer person: Global.StartRoutine(GoAndTalk(person)); break;
            case Player { _peerInfo: NetPlayer other }: Global.UIManager.OpenUI<UIMetPlayerPopup>(false)?.Show(other); break;
        }
    }

    private Commander? FindTapped(Vector2 place)
    {
        if (Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.CameraMan.Live()?.Camera.Live() is not { } camera) return null;
        var ray = camera.ScreenToRay(place);
        var count = Physics.SphereCast(ray.Origin, Finger, ray.Direction, Farthest, People, _tapped);
        // People stand before each other: whom the tap meets best is meant.
        Commander? meant = null;
        var least = float.MaxValue;
        foreach (var hit in _tapped.AsSpan(0, count))
        {
            if (hit.Collider.GetComponentInParent<Commander>().Live() is not { } somebody || !CanMeet(somebody)) continue;
            // Measures only the sideways distance from the ray, as the axis is level and at right
            // angles to it. For a ray along Z and somebody at (0.3, -1, 5) from its origin this
            // gives 0.3; height and depth do not count.
            var beside = MathF.Abs(Vector3.Dot(somebody.GetPosition() - ray.Origin, Vector3.Cross(ray.Direction, Vector3.UnitY).Unit()));
            // The cast sees only People, so walls are tested here, towards a point one unit above
            // the position. Comparing distances first spares that test for anybody who could not
            // win.
            if (beside < least && !Physics.Linecast(ray.Origin, somebody.GetPosition() + Vector3.UnitY, Walls, out _)) (meant, least) = (somebody, beside);
        }
        return meant;
    }

    /// <summary>In battles nobody has time for others.</summary>
    private static bool CanMeet(Commander somebody) => somebody switch
    {
        NonPlayer person => person.OffersActions,
        Player player => !player.IsMyPlayerCommander() && (Global.GameManager.IngameSetting.World.IsZone || BaseGameManager.IsInOwnTerritory()),
        _ => false,
    };

    private static IEnumerator GoAndTalk(NonPlayer person)
    {
        var walk = Global.AutoMoveManager;
        // Somebody already within reach is pressed without a walk.
        if (!person.IsWithinReach())
        {
            walk.WalkTo(person);
            while (person && walk.IsOnTheWayTo(person)) yield return null;
        }
        // Who has gone elsewhere meanwhile has thought better of it.
        if (person && person.IsWithinReach()) yield return PressWhenOffered(person, static actions => actions.MainButton?.Press());
    }
}
