namespace ContentCompiler.Sounds;

/// <summary>Brings a sound back again and again, from one side and the other, duller each time.</summary>
internal sealed class Echo(float seconds, float level, int rate) : IEffect
{
    private readonly float[] _left = new float[(int)(seconds * rate)];
    private readonly float[] _right = new float[(int)(seconds * rate)];
    private int _at;
    private float _dullLeft;
    private float _dullRight;

    public (float Left, float Right) Next(float left, float right)
    {
        _dullLeft += (_left[_at] - _dullLeft) * 0.5f;
        _dullRight += (_right[_at] - _dullRight) * 0.5f;
        (_left[_at], _right[_at]) = ((right + _dullRight) * level, (left + _dullLeft) * level);
        if (++_at == _left.Length) _at = 0;
        return (_dullLeft, _dullRight);
    }
}
