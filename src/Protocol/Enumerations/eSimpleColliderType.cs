/// <summary>Shapes of a hit.</summary>
public enum eSimpleColliderType
{
    Box = 0,
    Sphere = 1,
    Cone = 2,
    Donut = 3,
}
