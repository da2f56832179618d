/// <summary>The reward taken on a floor of the tower.</summary>
public enum eVelmarchReward : byte
{
    None = 0,
    FirstClear = 1,
    StageClear = 2,
}
