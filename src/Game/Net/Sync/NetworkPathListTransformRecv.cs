/*
 * Turns a path record into points with headings and arrival times, then looks up the place for the
 * server's present time on each call of Interpolate. ProcessPathList fills three lists that run in
 * parallel, so an index means the same point in each.
 */
using System.Numerics;
using MultiGame;

namespace Game;

/// <summary>Moves a character along a path at an even speed, between two times of the server's clock.</summary>
public class NetworkPathListTransformRecv : NetworkInterpolate
{
    private readonly List<Vector3> _positions = [];
    private readonly List<float> _rotations = [];

    /// <summary>Seconds after the start at which each point is reached.</summary>
    private readonly List<float> _moveTimes = [];
    private DateTime _startTime;
    private float _duration;

    public void ProcessPathList(PathListTranform record, Vector3 nowPosition, float nowRotation)
    {
        _positions.Clear();
        _rotations.Clear();
        _moveTimes.Clear();
        (NowPosition, NowRotation) = (nowPosition, nowRotation);
        // The lists are already empty here, so a record without points leaves the character
        // standing at its present place.
        if (record.PathArray is not { Length: > 0 } path) return;

        // The DateTime constructor throws on ticks outside this range.
        _startTime = new DateTime(Math.Clamp(record.LinearTime, DateTime.MinValue.Ticks, DateTime.MaxValue.Ticks));
        _duration = (float)TimeSpan.FromTicks(record.ArrivalTime - record.LinearTime).TotalSeconds;
        var length = 0f;
        foreach (var point in path)
        {
            if (_positions.Count > 0) length += Vector3.Distance(_positions[^1], point.position);
            _positions.Add(point.position);
            _rotations.Add(point.radY * Rotation.Degrees);
            // Holds the distance from the first point for now; the loop below turns it into
            // seconds.
            _moveTimes.Add(length);
        }
        // Points at distances 0, 3 and 10 with a duration of 5 get the times 0, 1.5 and 5. A path
        // without length keeps its zeros, which avoids dividing by zero.
        for (var i = 0; i < _moveTimes.Count && length > 0; i++) _moveTimes[i] *= _duration / length;
        (NowPosition, NowRotation) = (_positions[0], _rotations[0]);
    }

    public override void Interpolate(bool IsDead)
    {
        if (IsDead || _positions.Count == 0) return;
        var time = (float)(NetworkDevice.Now - _startTime).TotalSeconds;
        if (time <= 0) return;
        // Past the end, or with no later point, -1 leads to the last point.
        var next = time > _duration ? -1 : NextPoint(time);
        if (next < 1)
        {
            (NowPosition, NowRotation) = (_positions[^1], _rotations[^1]);
            return;
        }
        // NextPoint takes the first time strictly greater than now, so of two equal points the
        // earlier is passed over and the divisor is not zero.
        var part = (time - _moveTimes[next - 1]) / (_moveTimes[next] - _moveTimes[next - 1]);
        (NowPosition, NowRotation) = (Vectors.Lerp(_positions[next - 1], _positions[next], part), _rotations[next - 1]);
    }

    private int NextPoint(float time)
    {
        for (var i = 0; i < _moveTimes.Count; i++)
            if (_moveTimes[i] > time) return i;
        return -1;
    }
}
