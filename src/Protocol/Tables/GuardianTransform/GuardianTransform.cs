namespace TBL.GuardianTransform;

/// <summary>The form that a player takes on from a guardian.</summary>
[Sheet]
public sealed partial class GuardianTransform
{
    [Key] public readonly int ID;
    public readonly int Name;
    public readonly int Description;
    public readonly int PlayerControlInfo_ID;
    [Length(10)] public readonly int[] AttackID;
    public readonly float RunSpeed;
    public readonly float SprintSpeed;
    public readonly int TransformResourcePathID;
    [Length(3)] public readonly eTransformAnchorType[] TransformAnchorType;
    [Length(3)] public readonly string[] MaxEnchantResourcePath;
    public readonly string AttackIcon;
    public readonly string BigIcon;
    public readonly string SmallIcon;
}
