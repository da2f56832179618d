/// <summary>Which camera a mode starts with.</summary>
public enum eModeCameraPriority : byte
{
    None = 0,
    Default = 1,
    Saved = 2,
}
