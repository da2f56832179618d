using System.Numerics;

namespace ContentCompiler.Models.Clips;

/// <summary>The value of every control at one moment.</summary>
internal sealed class Controls
{
    private static readonly int s_count = Enum.GetValues<Control>().Length;

    private readonly Vector3[] _values = new Vector3[s_count];
    private readonly bool[] _given = new bool[s_count];

    public Vector3 this[Control control]
    {
        get => _values[(int)control];
        set
        {
            _values[(int)control] = value;
            _given[(int)control] = true;
        }
    }

    public bool Has(Control control) => _given[(int)control];

    public void Add(Control control, Vector3 change) => _values[(int)control] += change;
}
