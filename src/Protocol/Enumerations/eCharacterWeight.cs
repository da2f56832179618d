/// <summary>How heavy steps are.</summary>
public enum eCharacterWeight
{
    Light = 0,
    Normal = 1,
    Heavy = 2,
}
