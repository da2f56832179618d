/// <summary>The unit of playing time.</summary>
public enum ePlayTimeAccumulationType : byte
{
    Minute = 10,
    Hour = 20,
}
