namespace LevelDesign;

/// <summary>A buff and who is given it.</summary>
[Wire]
public partial struct LDBuffInfo
{
    public eBuffApplyTargetType _BuffApplyTargetType;
    public int _buffID;
}
