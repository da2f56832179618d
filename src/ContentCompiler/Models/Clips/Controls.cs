/*
 * Holds one vector for each control in an array indexed by the enum's number, beside a flag that
 * tells whether the control was set outright. A new instance starts from the resting values with
 * no flag raised. The copying constructor takes over values and flags into arrays of its own, so a
 * shared stance stays unchanged while a moment's values are laid over the copy.
 */
using System.Numerics;

namespace ContentCompiler.Models.Clips;

/// <summary>The value of every control at one moment.</summary>
internal sealed class Controls
{
    /// <summary>Standing at ease, arms hanging.</summary>
    private static readonly Dictionary<Control, Vector3> s_rest = new()
    {
        [Control.Steady] = new Vector3(0.75f, 0, 0),
        [Control.LeftHand] = new Vector3(0.07f, -0.42f, 0.03f),
        [Control.RightHand] = new Vector3(0.07f, -0.42f, 0.03f),
        [Control.Size] = Vector3.One,
        [Control.Eyes] = Vector3.One,
    };

    private static readonly int s_count = Enum.GetValues<Control>().Length;

    private readonly Vector3[] _values = new Vector3[s_count];
    private readonly bool[] _given = new bool[s_count];

    public Controls()
    {
        foreach (var (control, value) in s_rest) _values[(int)control] = value;
    }

    public Controls(Controls other)
    {
        other._values.CopyTo(_values, 0);
        other._given.CopyTo(_given, 0);
    }

    public Vector3 this[Control control]
    {
        get => _values[(int)control];
        set
        {
            _values[(int)control] = value;
            _given[(int)control] = true;
        }
    }

    /// <summary>True when a stance or a key spoke of the control.</summary>
    public bool Has(Control control) => _given[(int)control];

    /// <summary>
    /// Leaves the flag as it is, so an added change alone does not make Has true.
    /// </summary>
    public void Add(Control control, Vector3 change) => _values[(int)control] += change;
}
