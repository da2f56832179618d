/// <summary>How a value is written.</summary>
public enum eWriteType
{
    Int = 1,
    Float = 2,
}
