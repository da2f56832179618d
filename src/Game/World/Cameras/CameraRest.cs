using System.Numerics;

namespace Game;

/// <summary>
/// Lets the view rest while somebody only steps to and fro. Without a graphics card a picture costs far less as long as the camera stands.
/// </summary>
internal sealed class CameraRest
{
    /// <summary>So far he may go from the middle before the view follows.</summary>
    private const float Room = 1.2f;

    /// <summary>Whoever has fallen lies lower, and is not looked at down there when he is up again.</summary>
    private const float RoomAbove = 0.35f;

    /// <summary>The seconds that it takes to catch up.</summary>
    private const float CatchUpTime = 0.6f;

    /// <summary>Whoever is slower, in metres a second, can be left to himself without a jerk.</summary>
    private const float StandingSpeed = 0.7f;

    /// <summary>Whoever is further away at once was put elsewhere.</summary>
    private const float LongestStep = 3;

    private Vector3 _seen;

    /// <summary>How far the view was behind when it began to follow, and how fast he was.</summary>
    private Vector3 _behind, _lead;
    private float _followed = CatchUpTime;
    private bool _rests;

    /// <summary>Where he was in the last frame.</summary>
    public Vector3 Goal { get; private set; }

    /// <summary>The point that is seen in the middle.</summary>
    public Vector3 Follow(Vector3 goal, bool mayRest, float deltaTime)
    {
        var way = goal - Goal;
        Goal = goal;
        if (deltaTime <= 0 || way.Length() > LongestStep) (_rests, _followed) = (false, CatchUpTime);
        else if (_rests && mayRest && Vector3.Distance(_seen, goal) < Room && MathF.Abs(_seen.Y - goal.Y) < RoomAbove) return _seen;
        else if (_rests) (_rests, _followed, _behind, _lead) = (false, 0, _seen - goal, way / deltaTime);

        _followed = MathF.Min(_followed + deltaTime, CatchUpTime);
        _rests = mayRest && _followed == CatchUpTime && way.Length() < StandingSpeed * deltaTime;
        return _seen = goal + StillBehind(_followed / CatchUpTime);
    }

    /// <summary>Begins as slowly as the view that rested, and ends as fast as he is.</summary>
    private Vector3 StillBehind(float part)
    {
        var left = 1 - part;
        return left * left * ((1 + 2 * part) * _behind - part * CatchUpTime * _lead);
    }
}
