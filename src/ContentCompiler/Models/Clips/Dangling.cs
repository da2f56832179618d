using System.Numerics;
using Maths;

namespace ContentCompiler.Models.Clips;

/// <summary>
/// Lets a chain of bones, such as a cape or a tail of hair, hang from the moving body and trail behind it. It is worked out once
/// here, so that the game has the look without the reckoning.
/// </summary>
internal sealed class Dangling
{
    private const int StepsPerFrame = 6;

    /// <summary>No part of the chain comes lower than this.</summary>
    private const float Ground = 0.04f;

    private readonly Bone[] _bones;
    private readonly float[] _lengths;
    private readonly Vector3[] _points;
    private readonly Vector3[] _before;
    private readonly float _behind;

    /// <param name="name">The bones are called so, with numbers from 1 on; the last one only ends the chain.</param>
    /// <param name="behind">How far behind the middle of the body the chain stays.</param>
    public Dangling(Skeleton skeleton, string name, float behind)
    {
        _bones = [.. skeleton.Bones.Where(bone => bone.Name.StartsWith(name, StringComparison.Ordinal))];
        _lengths = [.. _bones.Skip(1).Select(bone => Vector3.Distance(bone.Position, bone.Parent!.Position))];
        _points = [.. _bones.Select(bone => bone.Position)];
        _before = [.. _points];
        _behind = behind;
    }

    /// <summary>Adds the chain's turns to all frames of a clip.</summary>
    public void AddTo(Frame[] frames, float seconds, bool loop)
    {
        if (_bones.Length < 2) return;
        var step = seconds / (frames.Length - 1);
        // A loop runs until it has settled; anything else begins at rest in its first pose.
        for (var i = 0; i < 45; i++) Advance(frames[0], frames[0], Vector3.Zero, 1 / 30f);
        for (var pass = loop ? 5 : 1; pass > 0; pass--)
        {
            for (var i = 0; i < frames.Length; i++)
            {
                if (i > 0 || pass < 5 && loop) Advance(frames[Math.Max(0, i - 1)], frames[i], Wind(frames, i, step), i == 0 ? 0 : step);
                if (pass == 1) Turn(frames[i]);
            }
        }
        if (loop) Close(frames);
    }

    private static Vector3 Wind(Frame[] frames, int frame, float step)
    {
        var (from, to) = (frames[Math.Max(0, frame - 1)], frames[Math.Max(1, frame)]);
        return (from.Controls[Control.Travel] - to.Controls[Control.Travel]) / step;
    }

    private void Advance(Frame from, Frame to, Vector3 wind, float seconds)
    {
        var hold = _bones[0].Parent!;
        var dt = seconds / StepsPerFrame;
        for (var step = 1; step <= StepsPerFrame && dt > 0; step++)
        {
            var t = step / (float)StepsPerFrame;
            var turn = Quaternion.Slerp(from.Turns[hold.Name], to.Turns[hold.Name], t);
            var back = Quaternion.Slerp(from.Turns["Spine1"], to.Turns["Spine1"], t);
            var middle = Vector3.Lerp(from.Places["Spine1"], to.Places["Spine1"], t);
            _points[0] = Vector3.Lerp(from.Places[hold.Name], to.Places[hold.Name], t) + Vector3.Transform(_bones[0].Position - hold.Position, turn);
            for (var i = 1; i < _points.Length; i++)
            {
                var speed = (_points[i] - _before[i]) / dt;
                var pull = new Vector3(0, -9.8f, 0) + (wind * 0.5f - speed) * 5.5f;
                var next = _points[i] + (_points[i] - _before[i]) + pull * (dt * dt);
                _before[i] = _points[i];
                _points[i] = Constrain(i, next, turn, back, middle);
            }
        }
    }

    private Vector3 Constrain(int i, Vector3 point, Quaternion turn, Quaternion back, Vector3 middle)
    {
        // A little stiffness keeps the shape that was modelled.
        var rest = Vector3.Transform(_bones[i].Position - _bones[i - 1].Position, turn);
        point = Vector3.Lerp(point, _points[i - 1] + rest, 0.006f);
        var local = Vector3.Transform(point - middle, Quaternion.Inverse(back));
        if (local.Y < 0.25f) local.Z = MathF.Min(local.Z, -_behind);
        var lies = Lies(back);
        if (lies > 0) local.Y = MathF.Min(local.Y, Vector3.Transform(_points[i - 1] - middle, Quaternion.Inverse(back)).Y - _lengths[i - 1] * 0.8f * lies);
        point = middle + Vector3.Transform(local, back);
        // Cloth and hair are light: they fly out, but hardly upwards.
        var floor = MathF.Max(Ground, float.Lerp(Ground, middle.Y + _behind, lies));
        point.Y = Math.Clamp(point.Y, floor, MathF.Max(floor, _points[i - 1].Y - _lengths[i - 1] * 0.15f));
        point = _points[i - 1] + (point - _points[i - 1]).Unit() * _lengths[i - 1];
        return point.Y < floor ? Lay(i, point, rest, floor) : point;
    }

    /// <summary>From 0 to 1: whoever lies on his face has on his back what else hangs behind him, and nothing of it above his head.</summary>
    private static float Lies(Quaternion back) => Math.Clamp(-Vector3.Transform(Vector3.UnitZ, back).Y * 2 - 1, 0, 1);

    /// <summary>What is too long to hang lies on the ground, and keeps its length.</summary>
    private Vector3 Lay(int i, Vector3 point, Vector3 rest, float floor)
    {
        var (last, length) = (_points[i - 1], _lengths[i - 1]);
        var aside = ((point - last) with { Y = 0 }).Unit();
        if (aside == Vector3.Zero) aside = (rest with { Y = 0 }).Unit();
        var drop = Math.Clamp(last.Y - floor, -length, length);
        return last + aside * MathF.Sqrt(length * length - drop * drop) - Vector3.UnitY * drop;
    }

    private void Turn(Frame frame)
    {
        var turn = frame.Turns[_bones[0].Parent!.Name];
        for (var i = 0; i < _bones.Length; i++)
        {
            if (i + 1 < _bones.Length)
            {
                var rest = Vector3.Transform(_bones[i + 1].Position - _bones[i].Position, turn);
                turn = Quaternion.Normalize(Rotation.FromTo(rest, _points[i + 1] - _points[i]) * turn);
            }
            frame.Turns[_bones[i].Name] = turn;
            frame.Places[_bones[i].Name] = _points[i];
        }
    }

    /// <summary>Leads the last frames into the first one, so that the loop has no jump.</summary>
    private void Close(Frame[] frames)
    {
        foreach (var bone in _bones)
        {
            var parent = bone.Parent!.Name;
            for (var i = Math.Max(1, frames.Length * 2 / 3); i < frames.Length; i++)
            {
                var t = (i - frames.Length * 2f / 3) / (frames.Length / 3f - 1);
                var first = frames[i].Turns[parent] * Quaternion.Inverse(frames[0].Turns[parent]) * frames[0].Turns[bone.Name];
                if (t >= 1) frames[i].Turns[bone.Name] = first;
                else frames[i].Turns[bone.Name] = Quaternion.Slerp(frames[i].Turns[bone.Name], first, t * t);
            }
        }
    }
}
