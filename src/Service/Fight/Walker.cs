using System.Numerics;
using Maths;
using MultiGame;

namespace Service;

/// <summary>A fighter whom the service moves, and tells all clients how.</summary>
internal abstract class Walker(FieldChannel channel) : Fighter(channel)
{
    private const float DefaultSpeed = 2;

    /// <summary>What clients see it do; 0 has the next movement told in any case.</summary>
    protected int _animation;

    public TransformInfo Movement { get; protected set; }

    /// <summary>As clients know it.</summary>
    protected abstract NetCharacter Body { get; }

    /// <summary>It never leaves its place.</summary>
    protected virtual bool IsFixture => false;

    /// <summary>True when it moved or stopped.</summary>
    protected bool Move(Vector3 goal, float speed, float seconds, string animation, float near)
    {
        var way = (goal - Position) with { Y = 0 };
        var distance = way.Length();
        if (IsFixture || distance <= near) return Stop();
        var velocity = way / distance * ((speed > 0 ? speed : DefaultSpeed) * Math.Max(0, 1 + Stats.GetStatValue(eStatType.Moving_Speed_Ratio)));
        if (velocity == default) return Stop();
        Body.position += velocity * Math.Min(seconds, distance / velocity.Length());
        Body.radY = MathF.Atan2(way.X, way.Z);
        Movement = new TransformInfo(SceneId, Position, velocity, Body.radY);
        Play(animation);
        return true;
    }

    protected bool Stop()
    {
        if (Movement.moveSpeed == default) return false;
        Movement = new TransformInfo(SceneId, Position, default, Body.radY);
        Play("Idle");
        return true;
    }

    protected void Face(Vector3 place)
    {
        var way = place - Position;
        if (way.X != 0 || way.Z != 0) Body.radY = MathF.Atan2(way.X, way.Z);
    }

    protected void Play(string animation)
    {
        var hash = TextHash.Of(animation);
        if (_animation == hash) return;
        Body.anim_state = _animation = hash;
        var state = new AnimStateInfo(SceneId, hash, 0, Position, Body.radY);
        Channel.Tell(client => client.AnimState(state));
    }

    /// <summary>Slides as far as it is thrown, looking whence the hit came; the answer is how long it lies.</summary>
    protected TimeSpan Slide(in KnockBackData push)
    {
        var (now, (course, seconds)) = (DB.RecordHost.Now(), Push.Course(push));
        var way = Channel.Edges.Stop(Position, Position + course) - Position;
        Body.position += way;
        Movement = default;
        _animation = 0;
        // Clients look from the departure to the arrival.
        var ahead = way.LengthSquared() > 0.0001f ? Vector3.Normalize(way) : new Vector3(MathF.Sin(Body.radY), 0, MathF.Cos(Body.radY)) * -1;
        Body.radY = MathF.Atan2(-ahead.X, -ahead.Z);
        var move = new PointToPointTransform(SceneId, Position + ahead, Position, (now + TimeSpan.FromSeconds(Math.Max(seconds, 0.05f))).Ticks);
        var pose = TextHash.Of(push.knockBackMotionType switch
        {
            eKnockBackMotionType.AirBorne => "Air_Up",
            eKnockBackMotionType.KnockDown => "KnockDown",
            _ => "KnockBack",
        });
        Channel.Tell(client => client.PointToPointMove(move, pose));
        return TimeSpan.FromSeconds(Push.SecondsDown(push));
    }
}
