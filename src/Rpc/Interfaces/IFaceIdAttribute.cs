namespace ZozivuVIR;

/// <summary>The fixed id of an interface.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class IFaceIdAttribute(int iFaceId) : Attribute
{
    public int IFaceId => iFaceId;
}
