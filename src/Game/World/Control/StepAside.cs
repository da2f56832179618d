using System.Numerics;

namespace Game;

/// <summary>
/// Leads a character that walks by itself around crates, barrels and whatever else stands about: the ways know only the ground and the houses.
/// Who gets no nearer goes aside for a moment, then to the other side, further each time.
/// </summary>
internal sealed class StepAside
{
    private const float Progress = 0.1f, SecondsBarred = 0.3f, SecondsAside = 0.35f;

    /// <summary>Whoever is so much nearer than ever has left behind what barred his way.</summary>
    private const float Past = 1;
    private const int MostTries = 5;

    private float _nearest, _nearestEver, _barredFor, _leftAside;
    private int _tries;

    /// <summary>Nothing leads any nearer to the goal.</summary>
    public bool IsInVain => _tries > MostTries;

    public StepAside() => Reset();

    /// <summary>There is another goal.</summary>
    public void Reset() => (_nearest, _nearestEver, _barredFor, _leftAside, _tries) = (float.MaxValue, float.MaxValue, 0, 0, 0);

    /// <param name="way">From the character to its goal.</param>
    /// <returns>Where to go now.</returns>
    public Vector3 Lead(Vector3 way, float seconds)
    {
        if (_leftAside > 0)
        {
            _leftAside -= seconds;
            return Vector3.Cross(way, _tries % 2 == 0 ? Vector3.UnitY : -Vector3.UnitY);
        }
        var left = way.Length();
        if (left < _nearestEver - Past) (_nearestEver, _tries) = (left, 0);
        if (left < _nearest - Progress) (_nearest, _barredFor) = (left, 0);
        else if ((_barredFor += seconds) > SecondsBarred) (_nearest, _barredFor, _leftAside) = (float.MaxValue, 0, SecondsAside * ++_tries);
        return way;
    }
}
