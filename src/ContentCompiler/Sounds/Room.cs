/*
 * Answers a sound with its reverberation. Both sides are mixed into one, rid of deep tones and
 * sent to two ears; each ear adds up four reflections side by side and passes the sum through two
 * scatters in turn. Every stage remembers earlier samples, so an instance belongs to one sound and
 * takes its samples in order.
 */
namespace ContentCompiler.Sounds;

/// <summary>The many small echoes of a room (a Schroeder reverberator for each ear).</summary>
internal sealed class Room(float level, float seconds, int rate) : IEffect
{
    private readonly Ear _left = new(seconds, rate, 1);
    /// <summary>
    /// Delays 1.7 % longer make this ear differ from the left one, though both hear the same input.
    /// </summary>
    private readonly Ear _right = new(seconds, rate, 1.017f);
    private float _deep;

    public (float Left, float Right) Next(float left, float right)
    {
        var sound = (left + right) * 0.5f;
        // Deep tones would boom.
        _deep += (sound - _deep) * 900 / rate;
        sound = (sound - _deep) * level;
        return (_left.Next(sound), _right.Next(sound));
    }

    private sealed class Ear(float seconds, int rate, float stretch)
    {
        private readonly Reflection[] _long =
            Array.ConvertAll([0.0297f, 0.0371f, 0.0411f, 0.0437f], delay => new Reflection(delay * stretch, seconds, rate));

        private readonly Scatter[] _short = Array.ConvertAll([0.005f, 0.0017f], delay => new Scatter(delay * stretch, rate));

        public float Next(float sound)
        {
            var sum = 0f;
            foreach (var reflection in _long) sum += reflection.Next(sound);
            foreach (var scatter in _short) sum = scatter.Next(sum);
            return sum;
        }
    }

    /// <summary>Runs to a wall and back until the room is silent.</summary>
    private sealed class Reflection(float delay, float seconds, int rate)
    {
        private readonly float[] _way = new float[(int)(delay * rate)];
        /// <summary>
        /// What is left after one trip, so that a thousandth remains after the given seconds: with
        /// 0.03 s and 1.5 s there are 50 trips, each keeping about 0.87.
        /// </summary>
        private readonly float _keep = MathF.Pow(10, -3 * delay / seconds);
        private int _at;
        private float _dull;

        public float Next(float sound)
        {
            var back = _way[_at];
            // Averaging with earlier samples takes away highs on each trip, so they die out first.
            _dull += (back - _dull) * 0.6f;
            _way[_at] = sound + _dull * _keep;
            if (++_at == _way.Length) _at = 0;
            return back;
        }
    }

    /// <summary>Blurs single echoes without colouring the sound.</summary>
    private sealed class Scatter(float delay, int rate)
    {
        private readonly float[] _way = new float[(int)(delay * rate)];
        private int _at;

        public float Next(float sound)
        {
            var back = _way[_at];
            // The 0.7 here and the one in the result have to stay equal, or some pitches would
            // come out louder than others.
            var through = sound + back * 0.7f;
            _way[_at] = through;
            if (++_at == _way.Length) _at = 0;
            return back - through * 0.7f;
        }
    }
}
