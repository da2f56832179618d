namespace Engine;

/// <summary>When a camera draws what was recorded for it.</summary>
public enum DrawMoment
{
    AfterOpaque,
    BeforeTransparent,
}
