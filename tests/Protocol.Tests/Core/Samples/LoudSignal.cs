/*
 * Extends Signal with lists, nested messages, a structure and arrays of set length, where only
 * doubt may be null.
 */
using ZozivuVIR;

namespace Samples;

[Wire(8)]
public partial class LoudSignal : Signal
{
    public float volume = 0.5f;
    public List<Step> steps;
    public List<string> words;
    public List<Route> routes;
    public List<Signal> echoes;
    public Signal answer;
    public Signal? doubt = null;
    public Route route;
    [Length(2)] public string[] names;
    [Length(2)] public bool[] marks;
}
