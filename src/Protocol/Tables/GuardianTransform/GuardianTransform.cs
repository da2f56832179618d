namespace TBL.GuardianTransform;

/// <summary>The form that a player takes on from a guardian.</summary>
[Sheet]
public sealed partial class GuardianTransform
{
    [Key] public readonly int ID;
    public readonly int Name;
    public readonly int Description;
    public readonly int PlayerControlInfo_ID;
    [Length(10)] public readonly int[] AttackID; // attacks that the player gains while transformed
    public readonly float RunSpeed; // run speed of the transformed player (replaces the class's run speed while transformed)
    public readonly float SprintSpeed; // sprint speed of the transformed player
    // Character-path row of the form's model, used for the transformed body and for the preview.
    public readonly int TransformResourcePathID;
    [Length(3)] public readonly eTransformAnchorType[] TransformAnchorType; // attachment points of the full-enchant effects
    // Asset keys of the full-enchant effects, paired by index with TransformAnchorType.
    [Length(3)] public readonly string[] MaxEnchantResourcePath;
    public readonly string AttackIcon; // sprite name of the attack button while transformed
    public readonly string BigIcon;
    public readonly string SmallIcon;
}
