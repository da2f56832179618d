namespace LevelDesign;

/// <summary>An object that may appear, and how likely.</summary>
[Wire]
public partial struct RandomSpawnObjectValue
{
    public int _tblID;
    public int _randomProp;
}
