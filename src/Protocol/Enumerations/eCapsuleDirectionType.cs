/// <summary>The long axis of a capsule.</summary>
public enum eCapsuleDirectionType
{
    Y = 0,
    X = 1,
    Z = 2,
}
