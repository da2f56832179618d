namespace Game;

// Places of the model that effects, plates and companions hang on.
public sealed partial class ActorObject
{
    private const int SummonAnchors = 5;

    public readonly List<EffectAnchorInfo> effectAnchorInfos = [];
    public readonly List<TransformAnchorInfo> transformAnchorInfos = [];
    public readonly Transform?[] transformForSummonAnchors = new Transform?[SummonAnchors];

    public Transform? NatePlateTransform { get; private set; }

    public Transform? AimTransform { get; private set; }

    public Transform? transformGuardian { get; private set; }

    /// <summary>The body itself where the model has no such place.</summary>
    public Transform FindEffectAnchor(eEffectAnchorType type)
    {
        if (type == eEffectAnchorType.ROOT) return TF;
        foreach (var anchor in effectAnchorInfos)
            if (anchor._anchorType == type) return anchor._anchorTransform;
        return TF;
    }

    /// <summary>The body itself where the model has no such place.</summary>
    public Transform FindTransformAnchor(eTransformAnchorType type)
    {
        foreach (var anchor in transformAnchorInfos)
            if (anchor._anchorType == type) return anchor._anchorTransform;
        return TF;
    }

    /// <summary>Of several markers of one kind the first counts.</summary>
    private void InitAnchor()
    {
        effectAnchorInfos.Clear();
        transformAnchorInfos.Clear();
        foreach (var marker in Owner.GetComponentsInChildren<EffectAnchor>(includeInactive: true))
            if (!effectAnchorInfos.Exists(known => known._anchorType == marker._anchorType))
                effectAnchorInfos.Add(new EffectAnchorInfo(marker._anchorType, marker.Transform));
        // A model from the pool was awake before it came under this body.
        foreach (var anchor in Owner.GetComponentsInChildren<QXCameraAnchor>()) anchor.AddAnchor();
        foreach (var marker in Owner.GetComponentsInChildren<TransformAnchor>(includeInactive: true))
            if (!transformAnchorInfos.Exists(known => known._anchorType == marker._anchorType)) Add(marker._anchorType, marker.Transform);
    }

    private void Add(eTransformAnchorType type, Transform place)
    {
        transformAnchorInfos.Add(new TransformAnchorInfo(type, place));
        switch (type)
        {
            case eTransformAnchorType.Aim:
                AimTransform = place;
                break;
            case eTransformAnchorType.NamePlate:
                NatePlateTransform = place;
                break;
            case eTransformAnchorType.GuardianAnchor:
                transformGuardian = place;
                break;
            case >= eTransformAnchorType.SummonAnchor0 and <= eTransformAnchorType.SummonAnchor4:
                transformForSummonAnchors[type - eTransformAnchorType.SummonAnchor0] = place;
                break;
        }
    }
}
