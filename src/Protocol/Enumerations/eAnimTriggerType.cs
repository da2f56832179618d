namespace LevelDesign;

/// <summary>Which animation a prop plays.</summary>
public enum eAnimTriggerType
{
    off = 0,
    on = 1,
}
