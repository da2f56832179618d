/// <summary>Where the mark on the ground lies.</summary>
public enum eOutputType
{
    Normal = 0,
    Self = 1,
    Target = 2,
}
