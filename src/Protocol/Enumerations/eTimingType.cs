/// <summary>When a cool-down starts.</summary>
public enum eTimingType : short
{
    None = 0,
    OnUse = 1,
    OnActivate = 2,
    OnBoth = 3,
}
