namespace LevelDesign;

/// <summary>On which side of its surface a trigger sphere looks for players.</summary>
public enum eCheckTriggerSphereType
{
    CheckInside = 0,
    CheckOutside = 1,
}
