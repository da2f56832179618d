namespace Game;

/// <summary>What one property of a shader does over the life of a particle.</summary>
[Authored]
public partial class ShaderPropertyData
{
    public string name = "";
    public Curve animCurve = Curve.Linear;

    internal PropertyId PropertyID { get; private set; }

    /// <summary>Looks the property up once.</summary>
    public void Init() => PropertyID = name;
}
