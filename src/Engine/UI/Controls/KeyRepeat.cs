namespace Engine.UI;

/// <summary>Lets a held key act again and again, as typists know it.</summary>
internal struct KeyRepeat
{
    private const float Delay = 0.42f;
    private const float Interval = 0.035f;

    private Key _key;
    private double _next;

    public bool Fires(Key key)
    {
        var now = Clock.UnscaledTime;
        if (Input.WentDown(key))
        {
            (_key, _next) = (key, now + Delay);
            return true;
        }
        if (_key != key || !Input.Held(key) || now < _next) return false;
        _next = now + Interval;
        return true;
    }
}
