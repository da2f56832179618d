/// <summary>How a scene is divided among its players.</summary>
public enum eSectorType
{
    Single = 0,
    Sector = 1,
    Layer = 2,
}
