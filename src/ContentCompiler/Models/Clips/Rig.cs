/*
 * Works out the turn and place of a person's joints from one set of controls, starting at the
 * pelvis and going outwards. Pose first lowers the hips until planted feet can be reached, then
 * sets spine and head, and at last arms and legs, whose two long bones are solved together in
 * Bend. Each step reads its parent's entries from the two shared dictionaries, so parents must be
 * placed before children. The next pose overwrites those entries, so whoever keeps a pose must
 * copy them, as ClipMaker does.
 */
using System.Numerics;
using Maths;

namespace ContentCompiler.Models.Clips;

/// <summary>Turns what controls say into rotations of a person's bones: feet and hands reach for their places, the rest follows.</summary>
internal sealed class Rig(Skeleton skeleton)
{
    private readonly Dictionary<string, Quaternion> _turns = [];
    private readonly Dictionary<string, Vector3> _places = [];

    /// <summary>How far each bone has turned from rest, along the axes of the body.</summary>
    public IReadOnlyDictionary<string, Quaternion> Turns => _turns;

    /// <summary>Where each joint is, in the body's space.</summary>
    public IReadOnlyDictionary<string, Vector3> Places => _places;

    public void Pose(Controls c)
    {
        // Heading and travel become root motion, so they are taken out of the feet's places here;
        // otherwise they would count twice.
        var back = Quaternion.Inverse(Yaw(c[Control.Heading].X));
        var hips = c[Control.Hips];
        var pelvis = Euler(c[Control.Turn]);
        // The larger shortfall decides, so that both feet reach: 0.05 on the left and 0.02 on the
        // right lower the hips by 0.05.
        if (c[Control.Loose].X < 0.3f)
            hips.Y -= MathF.Max(Shortfall("Left", c, hips, pelvis, back), Shortfall("Right", c, hips, pelvis, back));
        _turns["Root"] = Quaternion.Identity;
        Place("Pelvis", RestOf("Pelvis") + hips, pelvis);

        var chest = Euler(c[Control.Chest]);
        // The lower spine takes 45% of the chest's turn, which spreads the bend over two joints.
        Follow("Spine", "Pelvis", pelvis * Quaternion.Slerp(Quaternion.Identity, chest, 0.45f));
        Follow("Spine1", "Spine", pelvis * chest);
        // With a steadiness of 0.75, a chest turned by 40 degrees takes the head only 10 degrees
        // along, before the head's own turn.
        var head = Quaternion.Slerp(_turns["Spine1"], Quaternion.Identity, c[Control.Steady].X) * Euler(c[Control.Head]);
        Follow("Neck", "Spine1", Quaternion.Slerp(_turns["Spine1"], head, 0.5f));
        Follow("Head", "Neck", head);
        Follow("Eyes", "Head", head);

        // The right hand goes first, because the left one may have to reach for the weapon in it.
        ReachWithHand("Right", 1, c);
        ReachWithHand("Left", -1, c);
        Step("Left", -1, c, back);
        Step("Right", 1, c, back);
    }

    private static Quaternion Euler(Vector3 degrees) => Rotation.FromEuler(degrees);

    private static Quaternion Yaw(float degrees) => Rotation.FromEuler(0, degrees);

    private void ReachWithHand(string side, int outward, Controls c)
    {
        var left = outward < 0;
        var chest = _turns["Spine1"];
        var hand = c[left ? Control.LeftHand : Control.RightHand] * new Vector3(outward, 1, 1);
        // Shoulders rise and come forward with the hand.
        var shoulder = Rotation.FromEuler(0, -outward * Math.Clamp(hand.Z * 40, -12, 22), outward * Math.Clamp((hand.Y + 0.15f) * 55, 0, 28));
        Follow($"{side} Shoulder", "Spine1", chest * shoulder);
        // Only the place matters here: Bend reads it as the start of the arm and replaces the
        // turn.
        Follow($"{side} Arm", $"{side} Shoulder", chest);

        var from = _places[$"{side} Arm"];
        var goal = from + Vector3.Transform(hand, chest);
        var both = c[Control.Both];
        if (left && both.X > 0)
        {
            var shaft = Vector3.Transform(Vector3.UnitZ, _turns["Right Hand"]);
            // The goal is where the wrist goes, not the grip, so half the rest offset from left
            // hand to grip is taken off. From there the second value of Both moves it along the
            // right hand's forward axis.
            var palm = GripFrom("Right") - (RestOf("Left Grip") - RestOf("Left Hand")) * 0.5f;
            goal = Vector3.Lerp(goal, palm + shaft * both.Y, both.X);
        }
        var swivel = c[left ? Control.LeftElbow : Control.RightElbow].X;
        // Unlifted, the elbow points down and back and a little outwards.
        var pole = Vector3.Transform(Vector3.Transform(new Vector3(outward * 0.35f, -0.55f, -0.75f), Rotation.AroundAxis(Vector3.UnitZ, outward * swivel)), chest);
        Bend($"{side} Arm", $"{side} Forearm", $"{side} Hand", goal, pole, -Vector3.UnitZ);

        var (wrist, grip) = (left ? Control.LeftWrist : Control.RightWrist, left ? Control.LeftGrip : Control.RightGrip);
        // Yaw and roll change sign on the left, so equal numbers give mirrored poses.
        var turn = c[wrist] * new Vector3(1, outward, outward);
        var follows = _turns[$"{side} Forearm"] * Euler(turn);
        // Has tells a grip set to zero from one never mentioned: the first points along the chest,
        // the second follows the forearm.
        Follow($"{side} Hand", $"{side} Forearm", c.Has(grip) ? chest * Euler(c[grip] * new Vector3(1, outward, outward)) : follows);
    }

    private Vector3 GripFrom(string side) =>
        _places[$"{side} Hand"] + Vector3.Transform(RestOf($"{side} Grip") - RestOf($"{side} Hand"), _turns[$"{side} Hand"]);

    private void Step(string side, int outward, Controls c, Quaternion back)
    {
        var left = outward < 0;
        Follow($"{side} Thigh", "Pelvis", _turns["Pelvis"]);
        var step = Euler(c[left ? Control.LeftStep : Control.RightStep] * new Vector3(1, outward, outward));
        var loose = c[Control.Loose].X;
        // A planted foot keeps its direction while the body turns above it; a loose one turns with
        // the pelvis.
        var foot = Quaternion.Slerp(back * step, _turns["Pelvis"] * step, loose);
        var fromPelvis = RestOf($"{side} Foot") - RestOf("Pelvis") + c[left ? Control.LeftFoot : Control.RightFoot];
        var goal = Vector3.Lerp(Ankle(side, c, back), _places["Pelvis"] + Vector3.Transform(fromPelvis, _turns["Pelvis"]), loose);
        var knee = c[left ? Control.LeftKnee : Control.RightKnee].X + 6;
        // The knee points mostly where the pelvis faces, drawn 40% towards the foot's direction.
        var ahead = Vector3.Transform(Vector3.UnitZ, Quaternion.Slerp(_turns["Pelvis"], foot, 0.4f));
        Bend($"{side} Thigh", $"{side} Calf", $"{side} Foot", goal, Vector3.Transform(ahead, Yaw(outward * knee)), Vector3.UnitZ);
        // Bend has given the foot a place but no turn, which is set here.
        Follow($"{side} Foot", $"{side} Calf", foot);
        Follow($"{side} Toe", $"{side} Foot", foot);
    }

    private Vector3 Ankle(string side, Controls c, Quaternion back)
    {
        var rest = RestOf($"{side} Foot");
        // A foot moved 0.5 ahead while the body has travelled 0.5 ahead is back at its rest place
        // under the body.
        var place = rest + c[side == "Left" ? Control.LeftFoot : Control.RightFoot] - c[Control.Travel];
        return Vector3.Transform(place, back);
    }

    /// <summary>How far the hips must come down for this foot to stay on the ground.</summary>
    private float Shortfall(string side, Controls c, Vector3 hips, Quaternion pelvis, Quaternion back)
    {
        var goal = Ankle(side, c, back);
        var joint = RestOf("Pelvis") + hips + Vector3.Transform(RestOf($"{side} Thigh") - RestOf("Pelvis"), pelvis);
        var reach = LengthOf($"{side} Thigh", $"{side} Calf") + LengthOf($"{side} Calf", $"{side} Foot");
        var flat = goal - joint;
        // A lifted foot, or one whose goal lies above its hip joint, does not pull the hips down.
        if (c[side == "Left" ? Control.LeftFoot : Control.RightFoot].Y > 0.03f || flat.Y > 0) return 0;
        // Slightly less than the full reach is used, so the knee stays a little bent. With a reach
        // of 0.9 and the foot straight below, the height is about 0.893; a hip joint 0.92 above
        // the goal must come down by 0.027.
        var height = MathF.Sqrt(MathF.Max(0.01f, reach * reach * 0.985f - flat.X * flat.X - flat.Z * flat.Z));
        return MathF.Max(0, -flat.Y - height);
    }

    /// <summary>Bends two bones so that the end of the second comes to the goal, the joint between them towards the pole.</summary>
    /// <param name="restPole">Where the joint points at rest.</param>
    private void Bend(string upper, string lower, string end, Vector3 goal, Vector3 pole, Vector3 restPole)
    {
        var from = _places[upper];
        var (a, b) = (LengthOf(upper, lower), LengthOf(lower, end));
        var way = goal - from;
        // Keeps the triangle solvable: the limb is never quite straight nor wholly folded. A goal
        // out of reach is approached along its direction only.
        var distance = Math.Clamp(way.Length(), MathF.Abs(a - b) + 0.02f, (a + b) * 0.998f);
        var along = way.Unit();
        if (along == Vector3.Zero) along = -Vector3.UnitY;
        var aside = (pole - along * Vector3.Dot(pole, along)).Unit();
        // By the law of cosines, how far along the way the middle joint lies. For two bones of 0.4
        // and a distance of 0.6 this is 0.3, and the joint stands about 0.265 aside.
        var foot = (distance * distance + a * a - b * b) / (2 * distance);
        var joint = from + along * foot + aside * MathF.Sqrt(MathF.Max(0, a * a - foot * foot));
        // Both bones share this hinge, so they bend in one plane.
        var hinge = Vector3.Cross(aside, along);
        _turns[upper] = Aim(upper, lower, joint - from, hinge, restPole);
        _places[lower] = joint;
        _turns[lower] = Aim(lower, end, from + along * distance - joint, hinge, restPole);
        _places[end] = from + along * distance;
    }

    private Quaternion Aim(string bone, string next, Vector3 along, Vector3 hinge, Vector3 restPole)
    {
        var rest = (RestOf(next) - RestOf(bone)).Unit();
        var restHinge = Vector3.Cross(restPole, rest).Unit();
        // Undoes the bone's frame at rest, then applies the wanted one, which leaves the turn from
        // rest. Fixing the hinge as well as the direction keeps the bone from twisting about its
        // length.
        return Quaternion.Normalize(Frame(along.Unit(), hinge) * Quaternion.Inverse(Frame(rest, restHinge)));
    }

    private static Quaternion Frame(Vector3 along, Vector3 hinge) => Rotation.Look(along, Vector3.Cross(along, hinge));

    /// <summary>
    /// Carries the bone's rest offset along with the parent's turn; the bone's own turn is given in
    /// the body's axes, not relative to the parent.
    /// </summary>
    private void Follow(string bone, string parent, Quaternion turn) =>
        Place(bone, _places[parent] + Vector3.Transform(RestOf(bone) - RestOf(parent), _turns[parent]), turn);

    private void Place(string bone, Vector3 place, Quaternion turn)
    {
        _places[bone] = place;
        _turns[bone] = turn;
    }

    /// <summary>
    /// The skeleton must have every bone that Pose names.
    /// </summary>
    private Vector3 RestOf(string bone) => skeleton.Find(bone)!.Position;

    private float LengthOf(string bone, string next) => Vector3.Distance(RestOf(bone), RestOf(next));
}
