/*
 * Turns the description of a clip into control values for any moment. The constructor settles the
 * stance, then reads the keys into curves, one for each control that they mention. At starts from
 * a copy of the stance, puts the curves' values in place, then the blinks, and lets the gait add
 * its steps last.
 */
using System.Numerics;

namespace ContentCompiler.Models.Clips;

/// <summary>A described movement: key poses over a stance, steps added to them.</summary>
internal sealed class Motion
{
    /// <summary>
    /// Attributes are the enum's names with a small first letter: LeftHand is read from "leftHand".
    /// </summary>
    private static readonly Dictionary<string, Control> s_controls = Enum.GetValues<Control>().ToDictionary(
        control => char.ToLowerInvariant(control.ToString()[0]) + control.ToString()[1..]);

    private readonly Dictionary<Control, Curve> _curves = [];
    private readonly Controls _stance = new();
    private readonly Gait? _gait;
    private readonly float[] _blinks;

    /// <param name="stances">The stances that keys start from, by name.</param>
    public Motion(Node node, IReadOnlyDictionary<string, Node> stances)
    {
        Name = node.Text("name");
        Length = node.Number("length", 1);
        Loop = node.Flag("loop");
        // Must come before the keys, which are measured from the stance's values.
        TakeStance(node, node.Text("stance", ""), stances);
        _blinks = node.Numbers("blink");
        foreach (var child in node.Children)
        {
            if (child.Kind == "Steps") _gait = new Gait(child, Length);
            else if (child.Kind == "Key") ReadKey(child);
            else if (child.Kind == "Event") continue;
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
        var controls = new Controls(_stance);
        foreach (var (control, curve) in _curves) controls[control] = curve.At(time, Loop ? Length : 0);
        // A blink at 1 flattens the eyes from just after 0.93 to just before 1.07, whatever the
        // keys say of them.
        foreach (var blink in _blinks)
            if (MathF.Abs(time - blink) < 0.07f) controls[Control.Eyes] = new Vector3(1, 0.12f, 1);
        // Comes after the curves because they replace values, and would wipe out what the gait
        // adds.
        _gait?.AddTo(controls, time);
        return controls;
    }

    private void TakeStance(Node user, string name, IReadOnlyDictionary<string, Node> stances)
    {
        if (name == "") return;
        if (!stances.TryGetValue(name, out var stance)) throw user.Error($"There is no stance {name}.");
        // The stance beneath is applied first, so that this one changes its values and has the
        // last word.
        TakeStance(stance, stance.Text("over", ""), stances);
        foreach (var (attribute, control) in s_controls)
            if (stance.Has(attribute)) _stance[control] = stance.Change(attribute, _stance[control]);
        stance.Finish();
    }

    private void ReadKey(Node key)
    {
        var time = key.Number("at", 0);
        foreach (var (attribute, control) in s_controls)
        {
            if (!key.Has(attribute)) continue;
            if (!_curves.TryGetValue(control, out var curve)) _curves.Add(control, curve = new Curve());
            // Each key starts from the stance, not from the key before it.
            curve.Add(time, key.Change(attribute, _stance[control]));
        }
    }
}
