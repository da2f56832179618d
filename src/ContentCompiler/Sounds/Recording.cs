/*
 * Mixes voices and effects in two float channels of fixed length and turns them into 16-bit
 * samples. Voices have to be added before effects, since an effect hears only what is mixed by
 * then, and Finish comes last because it measures the whole.
 */
using Engine;

namespace ContentCompiler.Sounds;

/// <summary>A sound in the making. The end of a loop runs on into its beginning.</summary>
internal sealed class Recording(int sampleRate, double seconds, bool loops)
{
    /// <summary>Peaks above bend, so that none breaks.</summary>
    private const float Straight = 0.7f;

    private const float Highest = 0.95f;

    private readonly float[] _left = new float[(int)Math.Round(seconds * sampleRate)];
    private readonly float[] _right = new float[(int)Math.Round(seconds * sampleRate)];

    public int SampleRate => sampleRate;

    /// <param name="pan">-1 is left, 1 right.</param>
    public void Add(ReadOnlySpan<float> samples, double at, float level, float pan)
    {
        // Keeps the power equal across the pan: in the middle both sides get 0.707 * 1.414 = 1, at
        // the far right they get 0 and 1.414.
        var (right, left) = MathF.SinCos((pan + 1) * MathF.PI / 4);
        (left, right) = (left * level * MathF.Sqrt(2), right * level * MathF.Sqrt(2));
        var place = (int)Math.Round(at * sampleRate);
        // The second remainder brings a start before 0 into range: in a loop of 1000 samples, −3
        // becomes 997.
        if (loops) place = (place % _left.Length + _left.Length) % _left.Length;
        foreach (var sample in samples)
        {
            if (place == _left.Length)
            {
                if (!loops) return;
                place = 0;
            }
            _left[place] += sample * left;
            _right[place] += sample * right;
            place++;
        }
    }

    public void Add(IEffect effect)
    {
        // What is still to be heard of a loop's end belongs to its beginning.
        if (loops)
            for (var i = 0; i < _left.Length; i++) effect.Next(_left[i], _right[i]);
        // After a loop's first pass, whose answers are dropped, the effect still holds the echoes
        // of the end.
        for (var i = 0; i < _left.Length; i++)
        {
            var (left, right) = effect.Next(_left[i], _right[i]);
            _left[i] += left;
            _right[i] += right;
        }
    }

    /// <param name="decibels">How loud it seems.</param>
    public AudioClip Finish(float decibels, bool stereo)
    {
        // Decibels become a factor: a sound measured at −26 that should have −20 is multiplied by
        // 10^(6/20), about 2.
        var gain = MathF.Pow(10, (decibels - Loudness.Of(_left, _right, sampleRate)) / 20);
        // The samples are not scaled yet, so the limit is divided by the gain to hold for the
        // finished level.
        var length = loops ? _left.Length : LengthHeard(0.0007f / gain);
        // The last hundredth of a second fades out to avoid a click. A loop must not fade, as its
        // end meets its beginning.
        var ending = loops ? 0 : Math.Min(length, sampleRate / 100);
        var channels = stereo ? 2 : 1;
        var samples = new short[length * channels];
        for (var i = 0; i < length; i++)
        {
            var level = gain * (length - i < ending ? (float)(length - i) / ending : 1);
            if (stereo) (samples[i * 2], samples[i * 2 + 1]) = (Sample(_left[i] * level), Sample(_right[i] * level));
            else samples[i] = Sample((_left[i] + _right[i]) * 0.5f * level);
        }
        return new AudioClip(sampleRate, channels, samples);
    }

    private int LengthHeard(float silence)
    {
        var length = _left.Length;
        while (length > 1 && MathF.Abs(_left[length - 1]) + MathF.Abs(_right[length - 1]) < silence) length--;
        return length;
    }

    private static short Sample(float value)
    {
        var size = MathF.Abs(value);
        // Up to 0.7 nothing changes; above, the curve nears 0.95 without passing it, so that the
        // cast cannot overflow. A size of 1 becomes about 0.91.
        if (size > Straight) size = Straight + (Highest - Straight) * MathF.Tanh((size - Straight) / (Highest - Straight));
        return (short)MathF.Round(MathF.CopySign(size, value) * short.MaxValue);
    }
}
