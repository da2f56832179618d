namespace MultiGame.ItemConvert;

/// <summary>How often items were converted in one way.</summary>
[Wire]
public partial struct ItemConvertMadeEntity
{
    public int ItemConvertID;
    public int MadeCount;
    public DateTime LastUpdateTime;
}
