/// <summary>How a stage ended.</summary>
public enum StageResult
{
    None = 0,
    Stage_Success = 1,
    Stage_Fail = 2,
}
