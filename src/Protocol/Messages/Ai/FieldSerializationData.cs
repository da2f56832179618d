namespace Shared.Ai;

/// <summary>The values of fields: their names, and where each begins in the bytes.</summary>
[Wire(0xDF445549)]
public partial class FieldSerializationData
{
    public string[] typeName;
    public int[] fieldNameHash;
    public int[] startIndex;
    public int[] dataPosition;
    public byte[] byteData;
}
