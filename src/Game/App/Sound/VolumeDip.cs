namespace Game;

/// <summary>A volume that goes down, stays there and comes back.</summary>
internal struct VolumeDip(float startVolume, float ratio, float inTime, float holdTime, float outTime)
{
    private float _remaining = inTime + holdTime + outTime;

    public readonly float StartVolume => startVolume;

    public readonly bool IsOver => _remaining <= 0;

    /// <summary>The volume after so many more seconds.</summary>
    public float Advance(float seconds)
    {
        _remaining -= seconds;
        var depth = _remaining <= 0 ? 0
            : _remaining < outTime ? _remaining / outTime
            : _remaining < outTime + holdTime ? 1
            : 1 - (_remaining - holdTime - outTime) / inTime;
        return Numbers.Lerp(startVolume, startVolume * ratio, depth);
    }
}
