using System.Numerics;

namespace ContentCompiler.Models.Clips;

/// <summary>A described movement: key poses over a stance, steps added to them.</summary>
internal sealed class Motion
{
    private static readonly Dictionary<string, Control> s_controls = Enum.GetValues<Control>().ToDictionary(
        control => char.ToLowerInvariant(control.ToString()[0]) + control.ToString()[1..]);

    private readonly Dictionary<Control, Curve> _curves = [];
    private readonly Dictionary<Control, Vector3> _stance = [];
    private readonly Gait? _gait;
    private readonly float[] _blinks;

    /// <param name="stances">The stances that keys start from, by name.</param>
    public Motion(Node node, Dictionary<string, Node> stances)
    {
        Name = node.Text("name");
        Length = node.Number("length", 1);
        Loop = node.Flag("loop");
        TakeStance(node, stances);
        _blinks = [.. node.List("blink").Select(time => float.Parse(time, System.Globalization.CultureInfo.InvariantCulture))];
        foreach (var child in node.Children)
        {
            if (child.Kind == "Steps") _gait = new Gait(child, Length);
            else if (child.Kind == "Key") ReadKey(child);
            else throw child.Error($"A clip has no {child.Kind}.");
            child.Finish();
        }
        node.Finish();
    }

    public string Name { get; }

    public float Length { get; }

    public bool Loop { get; }

    public Controls At(float time)
    {
        var controls = new Controls
        {
            [Control.Steady] = new Vector3(0.75f, 0, 0),
            [Control.LeftHand] = new Vector3(0.07f, -0.42f, 0.03f),
            [Control.RightHand] = new Vector3(0.07f, -0.42f, 0.03f),
            [Control.Size] = Vector3.One,
            [Control.Eyes] = Vector3.One,
        };
        foreach (var (control, value) in _stance) controls[control] = value;
        foreach (var (control, curve) in _curves) controls[control] = curve.At(time, Loop ? Length : 0);
        foreach (var blink in _blinks)
            if (MathF.Abs(time - blink) < 0.07f) controls[Control.Eyes] = new Vector3(1, 0.12f, 1);
        _gait?.AddTo(controls, time);
        return controls;
    }

    private void TakeStance(Node node, Dictionary<string, Node> stances)
    {
        var name = node.Text("stance", "");
        if (name == "") return;
        if (!stances.TryGetValue(name, out var stance)) throw node.Error($"There is no stance {name}.");
        TakeStance(stance, stances);
        foreach (var (attribute, control) in s_controls)
            if (stance.Has(attribute)) _stance[control] = stance.Vector(attribute, Vector3.Zero);
    }

    private void ReadKey(Node key)
    {
        var time = key.Number("at", 0);
        foreach (var (attribute, control) in s_controls)
        {
            if (!key.Has(attribute)) continue;
            if (!_curves.TryGetValue(control, out var curve)) _curves.Add(control, curve = new Curve());
            // "-" is the stance's own value, so that a movement can return to it.
            var value = key.Text(attribute, "") == "-" ? StanceOf(control) : key.Vector(attribute, Vector3.Zero);
            curve.Add(time, value);
        }
    }

    private Vector3 StanceOf(Control control) => _stance.TryGetValue(control, out var value) ? value : control switch
    {
        Control.LeftHand or Control.RightHand => new Vector3(0.07f, -0.42f, 0.03f),
        Control.Steady => new Vector3(0.75f, 0, 0),
        Control.Eyes or Control.Size => Vector3.One,
        _ => Vector3.Zero,
    };
}
