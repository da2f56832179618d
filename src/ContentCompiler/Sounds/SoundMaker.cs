/*
 * Turns the node of one sound into a clip. The constructor reads the settings that the parts
 * depend on; Make collects notes and chords from the children in their order, plays the notes into
 * a Recording, adds the effects and finishes it. A Harmony has to stand before the figures that
 * use it, because they look up their chords while being read. All chance comes from _random, so
 * drawing from it in another order changes how sounds come out. Make suits one call per instance,
 * since its lists only grow.
 */
using System.Buffers;
using ContentCompiler.Models;
using Engine;
using Maths;

namespace ContentCompiler.Sounds;

/// <summary>Reads one described sound or piece of music and plays it. Each variant comes out a little different.</summary>
internal sealed class SoundMaker
{
    /// <summary>Nobody plays a piece exactly in time.</summary>
    private const double Looseness = 0.006;

    /// <summary>Seconds that rooms and echoes are waited for; silence at the end is cut off.</summary>
    private const double Tail = 4;

    /// <summary>
    /// The key played for "x"; it equals C4, 12 * (4 + 1).
    /// </summary>
    private const float DefaultKey = 60;

    /// <summary>So many are held in memory until they are mixed.</summary>
    private const int VoicesAtOnce = 128;

    private readonly Node _node;
    private readonly Dictionary<string, Instrument> _instruments;
    private readonly Random _random;
    private readonly List<(Instrument Instrument, Note Note, float Level, float Pan)> _notes = [];
    private readonly bool _loops;
    /// <summary>
    /// Seconds that a beat lasts: 0.5 at a tempo of 120.
    /// </summary>
    private readonly double _beat;
    /// <summary>
    /// Beats in a bar. 0 means that there are no bars: Score then checks none, no beat is stressed,
    /// and figures are refused.
    /// </summary>
    private readonly double _bar;
    /// <summary>
    /// Half tones by which this variant is moved: a scatter of 2 at place −1 gives −2.
    /// </summary>
    private readonly float _shift;
    /// <summary>
    /// Half tones above C, from 0 to 11; null allows every tone.
    /// </summary>
    private readonly HashSet<int>? _scale;
    private readonly Score _score;
    /// <summary>
    /// Ends are in beats. A chord begins where the one before it ends, so the order matters.
    /// </summary>
    private readonly List<(double End, Chord Chord)> _harmony = [];

    /// <param name="name">Decides all chance, so that the same name always sounds the same.</param>
    /// <param name="place">Among the variants, from −1 for the deepest to 1 for the highest.</param>
    public SoundMaker(Node node, Dictionary<string, Instrument> instruments, string name, float place = 0)
    {
        _node = node;
        _instruments = instruments;
        _random = new Random(TextHash.Of(name));
        _loops = node.Flag("loops");
        _beat = 60 / node.Number("tempo", 60);
        _bar = node.Number("bar", 0);
        _shift = node.Number("scatter", 0) * place;
        _scale = node.Has("scale") ? ReadScale(node) : null;
        // Phrases are gathered before any part is read, so a part may use one that stands further
        // down.
        var phrases = node.Children.Where(child => child.Kind == "Phrase").ToDictionary(child => child.Text("name"), child => child.Content);
        _score = new Score(_bar, phrases);
    }

    private double Beats => _harmony.Count > 0 ? _harmony[^1].End : 0;

    public AudioClip Make()
    {
        foreach (var part in _node.Children)
        {
            if (part.Kind == "Phrase") continue;
            if (part.Kind == "Harmony") ReadHarmony(part);
            else if (part.Kind == "Tone") AddTone(part);
            else if (part.Kind == "Part") AddPart(part);
            else throw part.Error($"There is no {part.Kind} in a sound.");
        }
        if (_notes.Count == 0) throw _node.Error("Nothing is played.");
        if (_loops && Beats == 0) throw _node.Error("A loop needs a Harmony, which says how long it is.");
        // A loop lasts exactly as long as its harmony: 16 beats at a tempo of 120 make 8 seconds.
        // Anything else lasts until its last note ends, plus the tail.
        var recording = new Recording(_node.Count("rate", 32000), _loops ? Beats * _beat : _notes.Max(played => played.Note.Start + played.Note.Length) + Tail, _loops);
        PlayNotes(recording);
        AddEffects(recording);
        var clip = recording.Finish(_node.Number("loudness", -20), _node.Flag("stereo", _loops));
        _node.Finish();
        return clip;
    }

    /// <summary>Each voice has a chance of its own, so that the result does not depend on which is played first.</summary>
    private void PlayNotes(Recording recording)
    {
        // The seeds are drawn on this thread while Chunk asks for voices. The threads must not
        // share _random, which is not made for that, so each voice gets a Random of its own.
        var voices = _notes.SelectMany(played => played.Instrument.Tones, (played, tone) => (played.Note, played.Level, played.Pan, Tone: tone, Seed: _random.Next()));
        foreach (var some in voices.Chunk(VoicesAtOnce))
            foreach (var (voice, samples) in SideBySide.Make(some, voice => (voice, ToneVoice.Play(voice.Tone, voice.Note, recording.SampleRate, new Random(voice.Seed)))))
            {
                // Results arrive in the order of the voices, so the floats are summed alike in
                // each run.
                recording.Add(samples, voice.Note.Start + voice.Tone.Delay, voice.Level, voice.Pan);
                // The mix has taken over the samples, so the buffer can go back to the pool; it
                // must not be read after this.
                ArrayPool<float>.Shared.Return(samples.Array!);
            }
    }

    private void AddEffects(Recording recording)
    {
        // Each effect needs exactly two numbers and is otherwise left out. The echo comes first,
        // so the room answers the echoes too.
        if (_node.Numbers("echo") is [var delay, var back]) recording.Add(new Echo(delay, back, recording.SampleRate));
        if (_node.Numbers("room") is [var level, var seconds]) recording.Add(new Room(level, seconds, recording.SampleRate));
    }

    /// <summary>A tone by itself, at a time in seconds.</summary>
    private void AddTone(Node node)
    {
        var pitch = node.Text("pitch", "C4");
        if (!Pitch.TryRead(pitch, out var key)) throw node.Error($"\"{pitch}\" is no pitch.");
        var note = new Note(node.Number("at", 0), node.Number("length", 0.1f), key + _shift, 1);
        // One node describes both the note and its tone, so the tone is read before Finish.
        _notes.Add((new Instrument("", [Tone.Read(node).Raise(_shift)]), note, 1, node.Number("pan", 0)));
        node.Finish();
    }

    private void ReadHarmony(Node node)
    {
        // "C:4 G:4" is stored as C ending at 4 and G ending at 8.
        foreach (var step in _score.Read(node.Content, node).Steps)
            _harmony.Add((step.Beat + step.Beats, Chord.Read(step.Names[0]) ?? throw node.Error($"There is no chord {step.Names[0]}.")));
        node.Finish();
    }

    private void AddPart(Node node)
    {
        var name = node.Text("instrument");
        if (!_instruments.TryGetValue(name, out var instrument)) throw node.Error($"There is no instrument {name}.");
        var (level, pan, at) = (node.Number("level", 1), node.Number("pan", 0), node.Number("at", 0));
        var octaves = node.Count("octave", 0) * 12;
        if (node.Has("figure")) AddFigure(node, Add);
        else
            foreach (var step in _score.Read(node.Content, node).Steps) Add(step.Beat, step, Key);
        node.Finish();

        void Add(double beat, ScoreStep step, Func<string, float> keyOf)
        {
            foreach (var tone in step.Names)
            {
                // Only loops are played loosely, by up to 6 ms either way and separately for each
                // tone of a chord. A first note may thus start before 0, which Recording wraps to
                // the end.
                var loose = _loops ? (_random.NextDouble() * 2 - 1) * Looseness : 0;
                var strength = step.Strength * (_loops ? 0.9f + 0.1f * _random.NextSingle() : 1);
                // The first beat carries the bar.
                if (_bar > 0 && beat % _bar != 0) strength *= 0.88f;
                // Beats are turned into seconds here, while "at" is in seconds already.
                var note = new Note(at + beat * _beat + loose, step.Beats * _beat, keyOf(tone) + octaves + _shift, strength);
                _notes.Add((instrument, note, level, pan));
            }
        }

        float Key(string tone)
        {
            if (tone == "x") return DefaultKey;
            if (!Pitch.TryRead(tone, out var key)) throw node.Error($"\"{tone}\" is no tone.");
            // Tests the tone as written, before octave and shift are added, so a variant moved by
            // the scatter still passes. Without a scale the comparison with null is not false, and
            // nothing is tested.
            if (_scale?.Contains((int)key % 12) == false) throw node.Error($"{tone} is not in the scale.");
            return key;
        }
    }

    /// <summary>Repeats a figure through some bars, on the tones of each moment's chord.</summary>
    private void AddFigure(Node node, Action<double, ScoreStep, Func<string, float>> add)
    {
        if (!Pitch.TryRead(node.Text("from", "C3"), out var from)) throw node.Error($"\"{node.Text("from")}\" is no tone.");
        var (steps, beats) = _score.Read(node.Text("figure"), node);
        foreach (var (first, last) in ReadBars(node))
            for (var start = first * _bar; start < last * _bar; start += beats)
                foreach (var step in steps)
                {
                    var beat = start + step.Beat;
                    // The last repeat is cut where the span ends: a figure of 3 beats over one bar
                    // of 4 starts again at 3 and plays one beat more.
                    if (beat >= last * _bar) break;
                    // Takes the first chord that ends after the beat. The 0.001 absorbs rounding,
                    // so with ends at 4 and 8, beat 4 gets the second chord. Past the last end,
                    // Find gives an empty pair whose chord is null.
                    var chord = _harmony.Find(part => part.End > beat + 0.001).Chord ?? throw node.Error("The harmony ends before the figure.");
                    // With a C chord from key 48, "1" is 48 and "4" is the same tone an octave
                    // higher, 60.
                    add(beat, step, tone => tone == "x" ? DefaultKey
                        : chord.Find(tone, (int)from) ?? throw node.Error($"\"{tone}\" is no tone of a chord."));
                }
    }

    /// <summary>"1-8 17-24" as pairs of the bar before the first and the last; without it, all bars.</summary>
    private IEnumerable<(int First, int Last)> ReadBars(Node node)
    {
        if (_bar <= 0) throw node.Error("A figure needs the sound's \"bar\", the beats of one.");
        // Without "bars", 32 beats of harmony in bars of 4 give "1-8". A harmony that does not
        // fill its last bar gives a fraction, which is refused below.
        foreach (var span in node.Text("bars", $"1-{Beats / _bar}").Split(' '))
        {
            var ends = span.Split('-');
            if (!int.TryParse(ends[0], out var first) || !int.TryParse(ends[^1], out var last)) throw node.Error($"\"{span}\" are no bars.");
            // "1-8" becomes (0, 8), so that multiplying by the bar gives the first beat and the
            // one after the last. A single "5" is both ends and becomes (4, 5).
            yield return (first - 1, last);
        }
    }

    /// <summary>
    /// Adding 12 before the remainder keeps tones in range: Cb is read as −1 and becomes 11, B# is
    /// 12 and becomes 0.
    /// </summary>
    private static HashSet<int> ReadScale(Node node) =>
    [
        .. node.Text("scale").Split(' ').Select(name =>
            Pitch.TryReadName(name, out var tone, out _) ? (tone + 12) % 12 : throw node.Error($"\"{name}\" is no tone.")),
    ];
}
