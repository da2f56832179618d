namespace Engine;

/// <summary>The block of a long sound that a voice is at, unpacked.</summary>
internal sealed class OpenBlock
{
    private short[] _samples = [];
    private AudioClip? _clip;
    private int _number;
    private int _length;

    public ReadOnlySpan<short> Of(AudioClip clip, int number)
    {
        if (!ReferenceEquals(_clip, clip) || _number != number)
        {
            if (_samples.Length == 0) _samples = new short[PackedSamples.Block * 2];
            _length = clip.Unpack(number, _samples);
            (_clip, _number) = (clip, number);
        }
        return _samples.AsSpan(0, _length);
    }
}
