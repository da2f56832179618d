/// <summary>What a lasting hit does over time.</summary>
public enum eCycleType
{
    Normal = 0,
    Scale = 1,
    Moving = 2,
}
