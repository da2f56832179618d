namespace TBL.GuardianTransform;

/// <summary>The form that a player takes on from a guardian.</summary>
[Sheet(IsNamed = true)]
public sealed partial class GuardianTransform
{
    [Key] public readonly int ID;
    public readonly int Name;
    public readonly int Description;
    public readonly int PlayerControlInfo_ID;
    /// <summary>Attacks that the player gains while transformed.</summary>
    [Length(10)] public readonly int[] AttackID;
    /// <summary>Run speed of the transformed player (replaces the class's run speed while transformed).</summary>
    public readonly float RunSpeed;
    /// <summary>Sprint speed of the transformed player.</summary>
    public readonly float SprintSpeed;
    // Character-path row of the form's model, used for the transformed body and for the preview.
    public readonly int TransformResourcePathID;
    /// <summary>Attachment points of the full-enchant effects.</summary>
    [Length(3)] public readonly eTransformAnchorType[] TransformAnchorType;
    // Asset keys of the full-enchant effects, paired by index with TransformAnchorType.
    [Length(3)] public readonly string[] MaxEnchantResourcePath;
    /// <summary>Sprite name of the attack button while transformed.</summary>
    public readonly string AttackIcon;
    public readonly string BigIcon;
    public readonly string SmallIcon;
}
