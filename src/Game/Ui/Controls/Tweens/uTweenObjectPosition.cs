/*
 * Turns the tween's factor into a position between from and to. The move type decides whether
 * these two are local places, world places or offsets from orgPosition, the world position stored
 * on creation. Play first refreshes them from the target objects, if set, and then starts the
 * tween.
 */
using System.Numerics;
using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>Moves its object between two places, which may be those of other objects.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class uTweenObjectPosition : Tweener
{
    public MoveType _moveType = MoveType.Relative_Local;

    /// <summary>Where it begins, if set, at the moment it is played.</summary>
    public Rect? fromObjectPos;
    public Rect? toObjectPos;
    public Vector3 from;
    public Vector3 to;

    private Vector3 orgPosition;

    public enum MoveType
    {
        Fixed_Local = 0,
        Fixed_World = 1,

        /// <summary>Along the object's own axes from where it was in the beginning.</summary>
        Relative_Local = 2,
        Relative_World = 3,
    }

    public static uTweenObjectPosition Begin(SceneObject go, float duration, MoveType moveType, Vector3 from, Vector3 to)
    {
        var tween = Begin<uTweenObjectPosition>(go, duration);
        (tween._moveType, tween.from, tween.to) = (moveType, from, to);
        tween.Play();
        return tween;
    }

    public override void Play(PlayDirection direction = PlayDirection.Forward)
    {
        // The place is copied once for each call of Play, so a target that moves during the run is
        // not followed.
        if (fromObjectPos) from = fromObjectPos.Position;
        if (toObjectPos) to = toObjectPos.Position;
        base.Play(direction);
    }

    protected override void OnCreated() => orgPosition = Transform.Position;

    protected override void Apply(float factor, bool finished)
    {
        switch (_moveType)
        {
            case MoveType.Fixed_Local: Transform.LocalPosition = from + (to - from) * factor; break;
            case MoveType.Fixed_World: Transform.Position = from + (to - from) * factor; break;
            // Only this mode clamps the factor. The others run past their ends when it leaves 0 to
            // 1: from 0 to 10, a factor of 1.1 gives 11.
            case MoveType.Relative_Local: Transform.Position = Vector3.Lerp(AlongAxes(from), AlongAxes(to), Math.Clamp(factor, 0, 1)); break;
            case MoveType.Relative_World: Transform.Position = from + (to - from) * factor + orgPosition; break;
        }
    }

    /// <summary>
    /// The axes are read at each step, so turning the object during the run bends its way.
    /// </summary>
    private Vector3 AlongAxes(Vector3 way) => orgPosition + Transform.Right * way.X + Transform.Up * way.Y + Transform.Forward * way.Z;
}
