using System.Numerics;

namespace ContentCompiler.Models.Clips;

/// <summary>
/// Steps of a walking or running body. A foot on the ground moves back exactly as fast as the body moves on, so that it never
/// slides; hips, chest and arms answer the legs.
/// </summary>
internal sealed class Gait(Node node, float length)
{
    private readonly float _speed = node.Number("speed", 1.6f);
    private readonly float _ground = node.Number("ground", 0.6f);
    private readonly float _lift = node.Number("lift", 0.09f);
    private readonly float _heel = node.Number("heel", 35);
    private readonly float _toe = node.Number("toe", 14);
    private readonly float _bob = node.Number("bob", 0.02f);
    private readonly float _bobAt = node.Number("bobAt", 0.06f);
    private readonly float _sway = node.Number("sway", 0.02f);
    private readonly float _twist = node.Number("twist", 8);
    private readonly float _swing = node.Number("swing", 0.14f);
    private readonly float _narrow = node.Number("narrow", 0.02f);
    private readonly float _kick = node.Number("kick", 0);

    /// <summary>Metres that the reference body covers in a second.</summary>
    public float Speed => _speed;

    public void AddTo(Controls c, float time)
    {
        var phase = time / length;
        c[Control.Travel] += new Vector3(0, 0, _speed * time);
        Step(c, phase, Control.LeftFoot, Control.LeftStep, 1);
        Step(c, phase + 0.5f, Control.RightFoot, Control.RightStep, -1);

        var (sin, cos) = MathF.SinCos(phase * MathF.Tau);
        // The body is lowest a little after each foot has come down.
        var bob = MathF.Cos((phase - _bobAt) * 2 * MathF.Tau);
        var middle = MathF.Sin((phase + 0.25f - _ground / 2) * MathF.Tau);
        c.Add(Control.Hips, new Vector3(-_sway * middle, -_bob * bob, 0));
        c.Add(Control.Turn, new Vector3(0, _twist * cos, 90 * _sway * middle));
        c.Add(Control.Chest, new Vector3(1.5f * bob, -2 * _twist * cos, -60 * _sway * middle));
        c.Add(Control.Head, new Vector3(-1.5f * bob, 0, 0));
        // Arms swing against the legs, a little late, and bend as they come forward.
        var arm = MathF.Cos(phase * MathF.Tau - 0.35f) * _swing;
        c.Add(Control.RightHand, new Vector3(0, MathF.Max(0, arm) * 0.45f, arm));
        c.Add(Control.LeftHand, new Vector3(0, MathF.Max(0, -arm) * 0.45f, -arm));
    }

    /// <param name="side">1 for the left foot, which moves in as it passes under the body.</param>
    private void Step(Controls c, float phase, Control foot, Control turn, int side)
    {
        phase -= MathF.Floor(phase);
        var stride = _speed * length * _ground;
        float z, y, pitch;
        if (phase < _ground)
        {
            var t = phase / _ground;
            z = stride * (0.5f - t);
            var roll = Smooth(Math.Clamp((t - 0.62f) / 0.38f, 0, 1));
            pitch = _heel * 0.6f * roll - _toe * (1 - Smooth(Math.Clamp(t / 0.16f, 0, 1)));
            // The ankle rises as the foot rolls over its ball.
            y = 0.13f * MathF.Sin(MathF.Max(0, pitch) * MathF.PI / 180);
        }
        else
        {
            var t = (phase - _ground) / (1 - _ground);
            // Leaves and meets the ground at its speed.
            var slope = -_speed * length * (1 - _ground);
            var (t2, t3) = (t * t, t * t * t);
            z = -stride / 2 * (2 * t3 - 3 * t2 + 1) + stride / 2 * (3 * t2 - 2 * t3) + slope * (t3 - 2 * t2 + t + t3 - t2);
            var start = 0.13f * MathF.Sin(_heel * 0.6f * MathF.PI / 180);
            y = start * (1 - Smooth(t)) + _lift * MathF.Sin(t * MathF.PI) + _kick * MathF.Pow(MathF.Sin(MathF.Min(1, t * 1.5f) * MathF.PI), 2);
            pitch = float.Lerp(_heel * 0.6f, -_toe, Smooth(t)) + _heel * MathF.Sin(MathF.Min(1, t * 1.6f) * MathF.PI);
        }
        // Feet are given where the clip began, so the body's travel is added again.
        c.Add(foot, new Vector3(side * _narrow, y, z) + c[Control.Travel]);
        c.Add(turn, new Vector3(pitch, 0, 0));
    }

    private static float Smooth(float t) => t * t * (3 - 2 * t);
}
