/*
 * Counts down the hits of a breakable prop and plays out its end. OnCreate reads the hit count
 * from the table, and OnDamage takes over each new count. At zero the collider goes off and the
 * state becomes Broken; OnFrame then waits for the clip, asks the ObjectManager to destroy the
 * prop and lets it sink.
 */
using TBL.PropTable;
using TBL.Things;

namespace Game;

/// <summary>A thing that breaks after some hits.</summary>
public partial class QXDestroyProp : QXProp
{
    private const float SinkPerFrame = 0.01f;

    private QXBodyColliderProp? _bodyCollider;
    private eState _state;
    private float remainTime;
    private float time;

    private enum eState
    {
        Idle = 0,
        Broken = 1,
        BrokenIdle = 2,
    }

    public QXBodyColliderProp? BodyCollider => _bodyCollider.Live();

    /// <summary>How many hits it still stands.</summary>
    public HealthPoint hp { get; private set; }

    public override bool OnCreate(IObjectInfo info)
    {
        if (!base.OnCreate(info)) return false;
        _bodyCollider = GetComponentInChildren<QXBodyColliderProp>(includeInactive: true);
        _bodyCollider.Live()?.InitializeForIngame(1);
        // Zero when the table has no row for this prop.
        hp = DestroyProp.Find(tableIDX)?.HitCount ?? 0;
        _anim.Live()?.Play("Idle");
        return true;
    }

    /// <summary>The channel counted a hit.</summary>
    public void OnDamage(HealthPoint remainHealthPoint)
    {
        hp = remainHealthPoint;
        if (hp != 0) return;
        if (_bodyCollider) _bodyCollider.Enabled = false;
        _anim.Live()?.Play("Broken");
        if (Array.Find(Answer.Array_, answer => answer.PropID == tableIDX) is { } answer) Show(answer, isOwn: true);
        _state = eState.Broken;
        // Without a "Broken" clip the wait is zero and ends in the next frame.
        remainTime = _anim.Live()?.Find("Broken")?.Length ?? 0;
    }

    protected override void OnFrame()
    {
        if (_state == eState.Broken && (time += Clock.Delta) >= remainTime)
        {
            _anim.Live()?.Play("Broken_Idle");
            _state = eState.BrokenIdle;
            Global.ObjectManager.Destroy(this, false);
        }
        else if (_state == eState.BrokenIdle)
        {
            // A fixed step per frame, whatever the frame time: 60 frames lower it by 0.6.
            Transform.Position -= SinkPerFrame * System.Numerics.Vector3.UnitY;
        }
    }
}
