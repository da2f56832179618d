/*
 * Renders one note of one instrument layer into samples. Play works out the length with SecondsOf,
 * rents a buffer, then goes through it in blocks: pitch, low filter and tremolo are set once a
 * block, while envelope, wave and filters advance with every sample. Envelope, oscillators and
 * filters carry state from sample to sample, so they must be stepped in order and belong to a
 * single note.
 */
using System.Buffers;

namespace ContentCompiler.Sounds;

/// <summary>Plays one note with one tone.</summary>
internal static class ToneVoice
{
    /// <summary>Pitch and filter are set anew after so many samples.</summary>
    private const int Block = 32;

    /// <summary>Nobody begins a tone with vibrato.</summary>
    private const float VibratoBegins = 0.3f;

    /// <summary>Gives samples in an array of the shared pool, to which it should return: a piece of music has thousands of voices.</summary>
    public static ArraySegment<float> Play(Tone tone, in Note note, int rate, Random random)
    {
        var hertz = Pitch.ToHertz(note.Key) * tone.Ratio;
        var length = (int)(SecondsOf(tone, note) * rate);
        // The pool may hand out a longer array with old contents, so only the first length samples
        // count, and the segment returned marks them off.
        var samples = ArrayPool<float>.Shared.Rent(length);
        var sweep = tone.Sweep > 0 ? tone.Sweep : (float)note.Length;

        var envelope = new Envelope(tone, note.Length, rate);
        var oscillator = new Oscillator(tone.Wave, random);
        var ring = new Oscillator(Wave.Sine, random);
        // The string gets its pitch once, here, so bend, vibrato and ring do not reach it; they
        // act only through the oscillator.
        var plucked = tone.Wave == Wave.String ? new PluckedString(hertz, MathF.Max(0.1f, tone.Fade), rate, random) : null;
        var low = new ToneFilter(rate, tone.Peak);
        var high = new ToneFilter(rate, 0.7f);
        high.MoveTo(tone.High);
        for (var first = 0; first < length; first += Block)
        {
            var time = (float)first / rate;
            var way = MathF.Min(1, time / sweep);
            // Step is in cycles for each sample: 440 Hz at a rate of 44000 gives 0.01, and a bend
            // of 12 half tones doubles it.
            oscillator.Step = hertz * MathF.Pow(2, HalfTonesOff(tone, time, way) / 12) / rate;
            ring.Step = oscillator.Step * tone.Ring.Ratio;
            // The edge moves by equal ratios, as pitch is heard: from 200 to 3200 it stands at 800
            // halfway. A beginning of 0 leaves the filter out.
            if (tone.Low.From > 0) low.MoveTo(tone.Low.From * MathF.Pow(tone.Low.To / tone.Low.From, way));
            // Swings between 1 and 1 - Depth: a depth of 0.4 gives 0.6 to 1, starting from 0.8.
            var tremolo = 1 - tone.Tremolo.Depth * (0.5f + 0.5f * MathF.Sin(time * tone.Tremolo.Rate * MathF.Tau));
            var last = Math.Min(first + Block, length);
            for (var i = first; i < last; i++)
            {
                var level = envelope.Next();
                // Scaled by the envelope, so the ring's effect dies away along with the tone.
                var push = tone.Ring.Depth > 0 ? ring.Next(0) * tone.Ring.Depth * level : 0;
                var sample = plucked?.Next() ?? oscillator.Next(push);
                if (tone.Low.From > 0) sample = low.Next(sample).Low;
                if (tone.High > 0) sample = high.Next(sample).High;
                samples[i] = sample * level * tremolo * note.Strength * tone.Level;
            }
        }
        return new ArraySegment<float>(samples, 0, length);
    }

    private static double SecondsOf(Tone tone, in Note note)
    {
        // Without a fade the tone lasts for the note and its release. With one it ends after
        // attack and fade, or sooner if a release is set: attack 0.004, fade 1, release 0.1 and a
        // note of 0.25 give 0.35 seconds, but 1.004 without the release.
        if (tone.Fade <= 0) return note.Length + tone.Release;
        var ringing = tone.Attack + tone.Fade;
        return tone.Release > 0 ? Math.Min(note.Length + tone.Release, ringing) : ringing;
    }

    private static float HalfTonesOff(Tone tone, float time, float way)
    {
        var bend = float.Lerp(tone.Bend.From, tone.Bend.To, way);
        if (tone.Vibrato.Depth <= 0) return bend;
        // Vibrato is absent until 0.3 seconds, at half depth at 0.45 and full from 0.6.
        var begun = Math.Clamp((time - VibratoBegins) / VibratoBegins, 0, 1);
        return bend + MathF.Sin(time * tone.Vibrato.Rate * MathF.Tau) * tone.Vibrato.Depth * begun;
    }
}
