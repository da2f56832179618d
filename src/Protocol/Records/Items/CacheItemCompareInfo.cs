/// <summary>What lists of equipment are sorted by, worked out once for each sort.</summary>
public struct CacheItemCompareInfo
{
    public bool equipment;
    public float equipItemLevel;
    public float battlePower;
}
